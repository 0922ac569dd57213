namespace Vantoria.Game.Battle.Stage;

// Skills fade out or tint the background of all waves. One change holds at a time; a change of the other kind waits until it is gone.
public partial class QorWaveStage
{
    const string AlphaTween = "BgAlpha", ColorTween = "BgColor";

    /// <summary>Seconds in which a change makes room for one of the other kind.</summary>
    const float MakeRoomTime = 0.2f;

    static readonly int bgCol = Shader.PropertyId("_BgCol");

    Color bgColor = Color.White;
    bool isBgChange;

    /// <summary>Id of the caller of the current change.</summary>
    int nowBgId;

    QorAvatarManager.BgShaderType nowBgShaderType;

    /// <summary>Progress of the background's change, and the value that was last applied.</summary>
    float nowBgChangeValue, oldBgChangeValue;

    /// <summary>The change is going back to nothing.</summary>
    bool isBgEnding;

    BgRequest? next;

    readonly record struct BgRequest(int Id, QorAvatarManager.BgShaderType ShaderType, float Value, float Time, Color Color,
        float Delay, EaseType EaseType);

    /// <param name="id">Identifies the caller, who may end the change.</param>
    /// <param name="value">Strength of the change, from 0 to 1.</param>
    /// <param name="col">Colour of a tint; white for a fade.</param>
    public void StartBgValueAnimation(int id, QorAvatarManager.BgShaderType shaderType, float value, float time, Color col, float delay,
        EaseType easeType)
    {
        nowBgId = id;
        if (isBgChange && shaderType != nowBgShaderType)
        {
            Change(0, Color.White, MakeRoomTime, 0, EaseType.linear);
            next = new(id, shaderType, value, time, col, Math.Max(0, delay - MakeRoomTime), easeType);
            return;
        }
        nowBgShaderType = shaderType;
        next = null;
        isBgChange = true;
        Change(value, col, time, delay, easeType);
    }

    /// <summary>Does nothing when another caller has changed the background since.</summary>
    public void EndBgValueAnimation(int id, float time, float delay, EaseType easeType)
    {
        if (id == nowBgId)
            EndBgValueAnimation(time, delay, easeType);
    }

    public void EndBgValueAnimation(float time, float delay, EaseType easeType)
    {
        if (!isBgChange)
            return;
        nowBgId = 0;
        next = null;
        Change(0, Color.White, time, delay, easeType);
    }

    void Change(float value, Color color, float time, float delay, EaseType easeType)
    {
        isBgEnding = value == 0;
        Tween.Stop(Object, AlphaTween);
        Tween.Stop(Object, ColorTween);
        if (time < 0.01f && delay < 0.001f)
        {
            (nowBgChangeValue, bgColor) = (value, color);
            return;
        }
        Start(AlphaTween, nowBgChangeValue, value, nameof(updateBgValue));
        Start(ColorTween, bgColor, color, nameof(updateBgColor));

        void Start(string name, TweenValue from, TweenValue to, string step) =>
            Tween.Value(Object, new() { Name = name, From = from, To = to, Time = time, Delay = delay, Ease = easeType, OnUpdate = step });
    }

    void updateBgValue(float value) => nowBgChangeValue = value;

    void updateBgColor(Color col) => bgColor = col;

    void ShowBgChange()
    {
        if (!isBgChange)
            return;
        if (nowBgShaderType == QorAvatarManager.BgShaderType.Ambient)
            Shader.SetGlobalColor(bgCol, bgColor);
        if (nowBgChangeValue != oldBgChangeValue)
            PushBgChange();
        // Also true when the change was reverted before its first visible frame.
        if (isBgEnding && Maths.Near(nowBgChangeValue, 0))
            EndBgChange();
    }

    void PushBgChange()
    {
        oldBgChangeValue = nowBgChangeValue;
        var fades = nowBgShaderType == QorAvatarManager.BgShaderType.Transparent;
        bgManager.Alive()?.UpdateBgColor(nowBgShaderType, nowBgChangeValue, fades);
        foreach (var stage in waveStages)
            stage.Alive()?.UpdateBgColor(nowBgShaderType, nowBgChangeValue, fades);
    }

    void EndBgChange()
    {
        nowBgChangeValue = oldBgChangeValue = 0;
        isBgChange = false;
        if (next is { } request)
            StartBgValueAnimation(request.Id, request.ShaderType, request.Value, request.Time, request.Color, request.Delay, request.EaseType);
    }
}
