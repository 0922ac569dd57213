using System.Collections;

namespace Vantoria.Game.Battle.Hud.Aiming;

/// <summary>Signs beside a unit, one for each of its skills. Every pull that is given up moves on to the next skill.</summary>
public abstract class SkillSwitch : QorBattleShotUIBase
{
    /// <summary>The whole widget.</summary>
    public SceneObject? rootObject;

    /// <summary>The row of signs from which the player chooses.</summary>
    public SceneObject? symbolsRootObject;

    public SkillSymbol[] symbolObjects = [];

    /// <summary>The chosen sign, shown large while the unit is pulled.</summary>
    public SceneObject? fixedRootObject;

    public Sprite? fixedSymbolSprite, fixedSymbolSpriteBase, fixedSymbolSpriteAdd, fixedBaseSprite;

    public Tweener?[] selectedTweeners = [], fixedTweeners = [], fixedDisableTweeners = [];
    public ShotUISound selectedSE = new(), fixedSE = new();

    public State nowState { get; private set; }

    public enum State
    {
        None = 0,

        /// <summary>The player can choose.</summary>
        Open = 1,

        /// <summary>The unit is pulled.</summary>
        Selected = 2,

        /// <summary>The unit was let go.</summary>
        Fix = 3,

        Close = 4,
    }

    /// <summary>The sign of one skill: in a balloon while it is chosen, otherwise plain.</summary>
    public class SkillSymbol
    {
        public string symbolIconName = "", symbolIconBaseName = "", symbolAddIconName = "";
        public SceneObject? balloonRootObject, baseRoot;
        public Tweener?[] balloonTweeners = [], baseTweeners = [];

        internal void Show(bool isChosen)
        {
            balloonRootObject.Alive()?.SetActive(isChosen);
            baseRoot.Alive()?.SetActive(!isChosen);
        }
    }

    private protected abstract int SkillCount { get; }

    protected override void StartStep()
    {
        // A unit may have taken it in the frame in which it was made.
        if (nowState == State.None)
            rootObject.Alive()?.SetActive(false);
    }

    protected override void FrameStep() => AdjustUIPosition();

    protected override void DestructionStep() => EndUsing();

    public override void SetUser(QorPlayerBattleController2? user)
    {
        if (user != null && user != userBC)
        {
            EndUsing();
            user.OnChangedCharaMode.Add(ChangeUserMode);
        }
        base.SetUser(user);
        if (user == null)
            return;
        ShowFixed(false);
        Open();
    }

    public override void EndUsing()
    {
        userBC.Alive()?.OnChangedCharaMode.Remove(ChangeUserMode);
        base.EndUsing();
    }

    /// <summary>Called at each change of a unit's mode. The switch is shown from the unit's turn until its shot.</summary>
    /// <param name="chosen">Choice of the unit's last shot.</param>
    internal void Follow(QorPlayerBattleController2 unit, ShotRouletteResult chosen)
    {
        if (unit.nowMode is CharaMode.Shot or CharaMode.RouletteWait)
        {
            EndUsing();
        }
        else if (unit.nowMode == CharaMode.Set && userBC != unit)
        {
            nowResult = chosen;
            SetUser(unit);
        }
    }

    public void SetResult(ShotRouletteResult result) => nowResult = result;

    void SwitchSkill() => nowResult = (ShotRouletteResult)(((int)nowResult + 1) % Math.Max(SkillCount, 1));

    void SelectSymbol(ShotRouletteResult result)
    {
        for (var i = 0; i < symbolObjects.Length; i++)
            symbolObjects[i]?.Show(i == (int)result);
    }

    /// <summary>Shows the choice, and tells the unit.</summary>
    public void Open()
    {
        if (nowState == State.Fix)
            CancelFixSkill();
        CancelCalls(nameof(Close));
        nowState = State.Open;
        rootObject.Alive()?.SetActive(true);
        ShowFixed(false);
        SelectSymbol(nowResult);
        for (var i = 0; i < symbolObjects.Length; i++)
            Restart(i == (int)nowResult ? symbolObjects[i]?.balloonTweeners : symbolObjects[i]?.baseTweeners);
        userBC.Alive()?.NotifyShotRouletetResult(nowResult);
    }

    void SelectSkill()
    {
        nowState = State.Selected;
        ShowFixed(true);
        if ((int)nowResult < symbolObjects.Length && symbolObjects[(int)nowResult] is { } symbol)
        {
            fixedSymbolSprite.Alive()?.SpriteName = symbol.symbolIconName;
            fixedSymbolSpriteBase.Alive()?.SpriteName = symbol.symbolIconBaseName;
            fixedSymbolSpriteAdd.Alive()?.SpriteName = symbol.symbolAddIconName;
        }
        Restart(selectedTweeners);
        selectedSE.Play();
    }

    void FixSkill()
    {
        nowState = State.Fix;
        StartRoutine(nameof(StartFixSkill), StartFixSkill());
    }

    void CancelFixSkill()
    {
        StopRoutine(nameof(StartFixSkill));
        foreach (var tween in fixedTweeners)
        {
            tween.Alive()?.Reset();
            tween.Alive()?.Enabled = false;
        }
    }

    /// <summary>The shot has begun.</summary>
    void EndFix()
    {
        nowState = State.Close;
        Restart(fixedDisableTweeners);
        var longest = 0f;
        foreach (var tween in fixedDisableTweeners)
            longest = Math.Max(longest, tween.Alive() is { } closing ? closing.Delay + closing.Duration : 0);
        CallLater(nameof(Close), longest + Time.Frame);
    }

    public void Close()
    {
        nowState = State.None;
        rootObject.Alive()?.SetActive(false);
        foreach (var tween in fixedDisableTweeners)
            tween.Alive()?.Enabled = false;
    }

    void ChangeUserMode(CharaMode before)
    {
        if (userBC.Alive() is not { } user)
            return;
        switch (user.nowMode)
        {
            case CharaMode.Set:
                // The pull was given up.
                if (before is CharaMode.Pull or CharaMode.ShotWait && !user.Pull.WasInterrupted)
                    SwitchSkill();
                Open();
                break;
            case CharaMode.Pull:
                SelectSkill();
                break;
            case CharaMode.ShotWait:
                FixSkill();
                break;
            case CharaMode.Shot:
                EndFix();
                break;
            default:
                Close();
                break;
        }
    }

    IEnumerator StartFixSkill()
    {
        yield return Wait.FrameEnd;
        Restart(fixedTweeners);
        fixedSE.Play();
    }

    void ShowFixed(bool sw)
    {
        symbolsRootObject.Alive()?.SetActive(!sw);
        fixedRootObject.Alive()?.SetActive(sw);
        fixedSymbolSprite.Alive()?.Alpha = 1;
        fixedSymbolSpriteBase.Alive()?.Alpha = 1;
        fixedBaseSprite.Alive()?.Alpha = 1;
        fixedSymbolSpriteAdd.Alive()?.Alpha = 0;
    }

    static void Restart(Tweener?[]? tweens)
    {
        foreach (var tween in tweens ?? [])
            tween.Alive()?.Restart();
    }
}
