using PrincessType = Vantoria.Game.Battle.Units.Princess.QorPrincessBattleController2.PrincessType;

namespace Vantoria.Game.Battle.Hud.SkillWindows;

/// <summary>The button of one dress: the sign of its skill, and a number that tells how much is still to be done for it.</summary>
public class DressSkillButton : Component
{
    static readonly Color waitColor = new(0.5019608f, 0.5019608f, 0.5019608f, 1);

    public PrincessType side;
    public Collider? touchArea;

    /// <summary>The number with its ground; it swells when it changes.</summary>
    public SceneObject? kickNumObj;

    public Label? kickNum;
    public Sprite? kickNumBG;

    /// <summary>Fades the number.</summary>
    public QorTweenValuToOnUpdate? kickNumTween;

    public Sprite? skillIcon, attributeIcon;

    /// <summary>Rings around the sign of a ready skill.</summary>
    public Sprite? skillFlash;

    public QorTweenValuToOnUpdate? skillFlashTween;

    /// <summary>Lights up over the sign when the skill gets ready.</summary>
    public Sprite? additiveFlashIconSprite;

    public ColorTween? additiveFlashIconTween;

    /// <summary>Pictures of ring and light for both levels of a dress of the highest rarity.</summary>
    public string[] spriteNameFlash = [], spriteNameIconFlash = [];

    /// <summary>Sizes of the signs while the skill charges, and when it is ready.</summary>
    public Vector3 waitScale = new(84, 84, 1), execScale = new(100, 100, 1), waitScaleAttri = new(33, 33, 1), execScaleAttri = new(40, 40, 1);

    internal QorPrincessDressSkillData? dress;

    /// <summary>State of a dress of the highest rarity: 0 none, 1 the first condition is met, 2 both.</summary>
    internal int pdActive;

    // The values on the button, compared to notice changes.
    internal int shownNumber, shownLevel;

    /// <summary>The number to which the animation leads.</summary>
    int nextNumber;

    internal bool HasDress => dress is { DressItemId: > 0 };

    internal bool IsRare10 => dress is { IsRare10Dress: true };

    internal void SetNumber(int number)
    {
        kickNum.Alive()?.Text = number.ToString(System.Globalization.CultureInfo.InvariantCulture);
        SetNumberAlpha(number != 0 ? 1 : 0);
    }

    /// <summary>The old number leaves, and the new one drops into its place.</summary>
    internal void ChangeNumber(int number)
    {
        nextNumber = number;
        if (kickNumObj.Alive() is not { } root)
        {
            OnKickNumberOut();
            return;
        }
        Tween.Scale(root, new()
        {
            To = new Vector3(1.25f, 1.25f, 1), Time = 0.5f, Local = true, Ease = EaseType.easeOutCubic,
            OnComplete = nameof(OnKickNumberOut), OnCompleteTarget = Object,
        });
        kickNumTween.Alive()?.PlayValuToAlpha(1, 0, 0, 0.5f, true, QorTweenValuToOnUpdate.Looptype.Once, EaseType.easeInCubic);
    }

    void OnKickNumberOut()
    {
        if (kickNumTween.Alive() is { } fade)
            Tween.Stop(fade.Object);
        SetNumber(nextNumber);
        if (kickNumObj.Alive() is not { } root)
        {
            OnKickNumberIn();
            return;
        }
        kickNum.Alive()?.Alpha = 0;
        root.Transform.LocalScale = new(1.25f, 1.25f, 1);
        Tween.Scale(root, new()
        {
            To = Vector3.One, Time = 0.4f, Local = true, Ease = EaseType.easeOutBounce, OnComplete = nameof(OnKickNumberIn),
            OnCompleteTarget = Object,
        });
        if (nextNumber != 0)
            kickNumTween.Alive()?.PlayValuToAlpha(0, 1, 0, 0.2f, true, QorTweenValuToOnUpdate.Looptype.Once, EaseType.linear);
    }

    void OnKickNumberIn()
    {
        SetNumberAlpha(nextNumber != 0 ? 1 : 0);
        if (IsRare10 ? pdActive == 0 : nextNumber != 0)
            return;
        Brighten();
    }

    /// <summary>The skill can be used.</summary>
    internal void Brighten()
    {
        Paint(Color.White);
        Grow(skillIcon, execScale);
        Grow(attributeIcon, execScaleAttri);
        Rest();
        skillFlashTween.Alive()?.PlayValuTo();
        additiveFlashIconTween.Alive()?.Restart();

        static void Grow(Sprite? icon, Vector3 size)
        {
            if (icon.Alive() != null)
                Tween.Scale(icon!.Object, new() { To = size, Time = 0.2f, Local = true, Ease = EaseType.easeOutCubic });
        }
    }

    internal void Darken()
    {
        Paint(waitColor);
        Shrink(skillIcon, waitScale);
        Shrink(attributeIcon, waitScaleAttri);
        Rest();

        static void Shrink(Sprite? icon, Vector3 size)
        {
            if (icon.Alive() == null)
                return;
            // Stops the growing tween, which would override the scale.
            Tween.Stop(icon!.Object);
            icon.Transform.LocalScale = size;
        }
    }

    void Paint(Color color)
    {
        skillIcon.Alive()?.Color = color;
        attributeIcon.Alive()?.Color = color;
    }

    void Rest()
    {
        if (skillFlashTween.Alive() is { } ring)
            Tween.Stop(ring.Object);
        skillFlash.Alive()?.Alpha = 0;
        additiveFlashIconTween.Alive()?.Enabled = false;
        additiveFlashIconSprite.Alive()?.Alpha = 0;
    }

    /// <param name="level">0 and 1.</param>
    internal void ShowDreamLevel(int level)
    {
        if (level < spriteNameFlash.Length)
            skillFlash.Alive()?.SpriteName = spriteNameFlash[level];
        if (level < spriteNameIconFlash.Length)
            additiveFlashIconSprite.Alive()?.SpriteName = spriteNameIconFlash[level];
    }

    void SetNumberAlpha(float alpha)
    {
        kickNum.Alive()?.Alpha = alpha;
        kickNumBG.Alive()?.Alpha = alpha;
    }
}
