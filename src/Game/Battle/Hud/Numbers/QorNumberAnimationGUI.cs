using System.Collections;
using System.Globalization;

namespace Vantoria.Game.Battle.Hud.Numbers;

/// <summary>A number that counts up or down to its new value. All screens use it.</summary>
public class QorNumberAnimationGUI : Component
{
    const float UsualTime = 0.5f;

    public Label? label;

    /// <summary>Played there and back whenever a count begins.</summary>
    public ScaleTween? sclTween;

    public ColorTween? colTween;

    /// <summary>Raised when the value reaches the limit.</summary>
    public EventList onValueLimit = new();

    /// <summary>Loops while the number counts; empty for none.</summary>
    public string soundAssetPath = "";

    public float soundVolume = 0.7f;

    /// <summary>Moved aside when the number gets wider.</summary>
    public Transform? myTransform;

    public bool isLeft;

    /// <summary>Told apart, as in a battle.</summary>
    public bool HasThousands;

    /// <summary>Adds a plus sign in front.</summary>
    public bool SetPlusString;

    public NumberChangeSkill? upCountSkill, downCountSkill;

    /// <summary>The value, and the number that the label has reached.</summary>
    long nowNumber, dispNumber;

    /// <summary>0 for none.</summary>
    long limitNumber;

    bool isLimited;
    Vector3 basePos, baseScale;

    /// <summary>Digits of the number when it was last moved aside.</summary>
    int oldKeta;

    /// <summary>Number on the label; the first value is one that never occurs.</summary>
    long oldDispNumber = -1_234_567;

    /// <summary>Steps in a second.</summary>
    float animeSpeed = 1;

    float runDeltaTime;
    int soundID;
    bool runSkill, setColotFlag;
    Color32 setAnimColor;

    bool hasPlace;

    /// <summary>Numbers that count side by side sound like one.</summary>
    static QorNumberAnimationGUI? heard;

    /// <summary>True from the start of a count until its first step.</summary>
    bool FirstFlag { get; set; }

    protected override void CreationStep() => RememberPlace();

    protected override void FrameStep()
    {
        if (nowNumber == dispNumber)
        {
            // A value that was set at once may have overtaken the count.
            ForceStopSound();
            return;
        }
        runDeltaTime += Time.Frame;
        // The first step comes without delay, so that the player notices the change.
        var step = FirstFlag ? 1 : runDeltaTime * animeSpeed;
        FirstFlag = false;
        if (step >= 1 && float.IsFinite(step))
            Count((long)step);
        if (nowNumber != dispNumber)
            return;
        if (setColotFlag)
            label.Alive()?.Color = new(setAnimColor.R / 255f, setAnimColor.G / 255f, setAnimColor.B / 255f, setAnimColor.A / 255f);
        ForceStopSound();
    }

    /// <summary>Nobody sees it count.</summary>
    protected override void DisableStep() => ForceStopSound();

    protected override void DestructionStep() => ForceStopSound();

    /// <summary>Shows the value at once.</summary>
    public void SetNumber(long value, bool runSkill)
    {
        if (isLimited && nowNumber >= limitNumber && value < limitNumber)
            label.Alive()?.Color = Color.White;
        if (sclTween != null)
        {
            sclTween.Reset();
            sclTween.Transform.LocalScale = sclTween.From;
            sclTween.Enabled = false;
        }
        nowNumber = dispNumber = value;
        runDeltaTime = 0;
        this.runSkill = runSkill;
        updateNumber();
    }

    public bool SetNumberAnime1(long value, bool runSkill) => SetNumberAnime1(value, UsualTime, runSkill);

    /// <summary>Counts to the value.</summary>
    /// <param name="speed">Seconds that it takes.</param>
    /// <returns>False when there is nothing to count.</returns>
    public bool SetNumberAnime1(long value, float speed, bool runSkill)
    {
        var target = Math.Max(value, 0);
        if (target == nowNumber && target == dispNumber && target == oldDispNumber)
            return false;
        nowNumber = target;
        if (isLimited && value < limitNumber)
            label.Alive()?.Color = Color.White;
        return Begin(speed, runSkill);
    }

    /// <param name="col">Colour of the number at the end of the animation.</param>
    /// <inheritdoc cref="SetNumberAnime1(long, float, bool)"/>
    public bool SetNumberAnime1(long value, float speed, Color32 col, bool runSkill)
    {
        var target = Math.Max(value, 0);
        if (target == nowNumber && target == dispNumber && target == oldDispNumber)
            return false;
        nowNumber = target;
        if (dispNumber == 0)
            label.Alive()?.Color = Color.White;
        (setAnimColor, setColotFlag) = (col, true);
        return Begin(speed, runSkill);
    }

    public void AddNumberAnime1(long value, bool runSkill) => SetNumberAnime1(nowNumber + value, UsualTime, runSkill);

    public void SetLimitNumber(long num) => limitNumber = num;

    public long GetNowNumber() => nowNumber;

    public long GetDispNumber() => dispNumber;

    public void SetbasePos(Vector3 pos)
    {
        RememberPlace();
        basePos = pos;
    }

    public Vector3 GetBaseScale()
    {
        RememberPlace();
        return baseScale;
    }

    /// <summary>Stops the sound on screens that the player leaves during a count.</summary>
    void ForceStopSound()
    {
        if (soundID != 0 && QorSoundManager2.Instance.Alive() is { } sounds)
        {
            sounds.StopLoop(soundID);
            soundID = 0;
        }
    }

    static int Digits(long number)
    {
        var digits = 1;
        for (; number >= 10; number /= 10)
            digits++;
        return digits;
    }

    static IEnumerator Pulse(Tweener tween)
    {
        tween.Play();
        yield return Wait.Seconds(tween.Duration);
        tween.Play(false);
        yield return Wait.Seconds(tween.Duration);
    }

    bool Begin(float speed, bool runSkill)
    {
        this.runSkill = runSkill;
        if (nowNumber == dispNumber)
        {
            updateNumber();
            return false;
        }
        runDeltaTime = 0;
        animeSpeed = Math.Abs(nowNumber - dispNumber) / speed;
        StopRoutines();
        if (Running)
        {
            if (sclTween != null)
                StartRoutine(Pulse(sclTween));
            if (colTween != null)
                StartRoutine(Pulse(colTween));
        }
        // A hidden one would be heard until somebody shows it.
        if (Running && soundAssetPath != "" && heard.Alive() is not { soundID: > 0 } && QorSoundManager2.Instance.Alive() is { } sounds)
            (heard, soundID) = (this, sounds.PlayAssetLoopSe(soundAssetPath, soundVolume, 1));
        FirstFlag = true;
        return true;
    }

    void Count(long step)
    {
        var up = nowNumber > dispNumber;
        dispNumber = up ? Math.Min(dispNumber + step, nowNumber) : Math.Max(dispNumber - step, nowNumber);
        if (runSkill && (up ? upCountSkill : downCountSkill) is { numberChangeSkillName: not "" } effect && effect.skillManager != null)
            effect.skillManager.ExecGUISkill(effect.numberChangeSkillName, effect.numberChangeSkillNode, effect.numberChangeSkillTrace);
        updateNumber();
        runDeltaTime = 0;
    }

    void updateNumber()
    {
        RememberPlace();
        if (dispNumber != oldDispNumber)
        {
            oldDispNumber = dispNumber;
            // Few other screens count so high that thousands need telling apart.
            var text = HasThousands || QorSceneManager.Instance.Alive()?.GetNowScene() == QorSceneManager.SCENE.BATTLE
                ? dispNumber.ToString("#,0", CultureInfo.CurrentCulture) : dispNumber.ToString(CultureInfo.InvariantCulture);
            label.Alive()?.Text = SetPlusString ? "+" + text : text;
        }
        var digits = Digits(dispNumber);
        if (digits != oldKeta)
        {
            oldKeta = digits;
            MoveAside(digits);
        }
        CheckLimit();
    }

    void MoveAside(int digits)
    {
        if (myTransform == null || label == null)
            return;
        var width = (label.Font.Alive() ?? Font.BuiltIn).PrintedSize(label.Text, colorCodes: false).X;
        var offset = (width - (digits % 3 == 0 ? 1 : 0.7f)) * baseScale.X * 0.5f;
        myTransform.LocalPosition = basePos with { X = basePos.X + (isLeft ? -offset : offset) };
    }

    void CheckLimit()
    {
        if (limitNumber == 0)
            return;
        var reached = nowNumber >= limitNumber;
        if (reached && !isLimited)
            onValueLimit.Raise();
        isLimited = reached;
    }

    // A widget that was never active gets numbers too, and must not take the place after the first of them for its own.
    void RememberPlace()
    {
        if (hasPlace || myTransform == null)
            return;
        hasPlace = true;
        (basePos, baseScale) = (myTransform.LocalPosition, myTransform.LocalScale);
    }
}
