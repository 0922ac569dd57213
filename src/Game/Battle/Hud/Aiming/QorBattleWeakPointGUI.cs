/*
 * Lays a mark over a node of an enemy and follows it after the frame's other steps. SetTarget
 * binds it and Init hides it; then Show displays it at once, or Restart sets two times that
 * LateStep compares with the clock. It hides itself when its time is over or its node is gone or
 * inactive, and stays hidden until it is shown again.
 */
namespace Vantoria.Game.Battle.Hud.Aiming;

/// <summary>Marks a weak point of an enemy.</summary>
public class QorBattleWeakPointGUI : Component
{
    const string NORMAL_SPRITE_NAME = "ic_weak", DAMAGE_UP_SPRITE_NAME = "ic_weak_02";

    public Sprite?[] weakSprites = [];
    public Label? weakLabel;
    public int textID = 4000112;
    public ScaleTween? sclTween;

    internal int linkId;

    Transform? linkNode;
    QorBattleController2? battleController;

    /// <summary>
    /// Points on the clock of Time.Now, not durations; 0 means that nothing is pending.
    /// </summary>
    float showTime, hideTime;
    bool isShown;

    protected override void LateStep()
    {
        if (showTime != 0 && Time.Now >= showTime)
        {
            showTime = 0;
            Appear();
        }
        if (hideTime != 0 && Time.Now >= hideTime)
            Hide();
        if (!isShown)
            return;
        if (linkNode.Alive() is { Object.Active: true } node)
            Transform.LocalPosition = node.Position;
        else
            Hide();
    }

    public void Init()
    {
        weakLabel.Alive()?.Text = QorDataTableManager.Instance.Alive()?.GetText(textID) ?? "";
        SetDisp(false);
    }

    public void SetTarget(QorBattleController2 unit, Transform target) => (linkNode, battleController, linkId) = (target, unit, unit.GetID());

    public void SetDisp(bool sw)
    {
        isShown = sw;
        // The sprite is chosen at each call, so the mark takes notice of the buff when it appears,
        // not while it is shown.
        var name = battleController.Alive()?.GetBuff(BuffType.WeaknessDamageUp) != null ? DAMAGE_UP_SPRITE_NAME : NORMAL_SPRITE_NAME;
        foreach (var sprite in weakSprites)
        {
            if (sprite != null)
                (sprite.Enabled, sprite.SpriteName) = (sw, name);
        }
        weakLabel.Alive()?.Enabled = sw;
    }

    /// <summary>Shows the mark without a time limit.</summary>
    public void Show()
    {
        hideTime = 0;
        Appear();
    }

    public void Hide()
    {
        showTime = hideTime = 0;
        SetDisp(false);
    }

    /// <summary>Shows the mark after a delay, for a limited time.</summary>
    public void Restart(float disptime, float delaytime)
    {
        Hide();
        // Epsilon keeps the time from being 0, which would mean no timer. At 10 with a delay of 2
        // and a display time of 3, the mark appears at 12 and hides at 15.
        showTime = Math.Max(Time.Now + delaytime, float.Epsilon);
        hideTime = showTime + disptime;
    }

    public int GetLinkID() => linkId;

    void Appear()
    {
        SetDisp(true);
        sclTween.Alive()?.Restart();
    }
}
