/*
 * Opens and closes the shared masks by type, using the number of a MaskType as index into parallel
 * arrays of objects, alphas and fade times. CreationStep has to run first, as it fills the array
 * of animations that these calls go through; until then, or for a type without a live object, they
 * do nothing. The fading and the blocking of touches are done by QorMaskAnimation, and the
 * overloads that are handed one bypass the arrays.
 */
namespace Vantoria.Game.Ui.Frame;

/// <summary>Masks that dim and block the screen behind a window: some are shared by all screens, some belong to a window.</summary>
public class QorMaskManager : Component
{
    const float UsualFade = 0.3f;

    // One for each type.
    public SceneObject?[] maskObjects = [];
    public float[] maskAlphas = [];

    /// <summary>Seconds.</summary>
    public float[] maskFadeTimes = [];

    /// <summary>Sent when a mask is tapped.</summary>
    public ButtonMessage? ButtonMessage, ButtonMessage2;

    static QorMaskManager? instance;

    QorMaskAnimation?[] maskAnimations = [];

    /// <summary>
    /// The numbers are indices into the mask arrays, so a changed number needs the same change in
    /// the arrays' order.
    /// </summary>
    public enum MaskType
    {
        /// <summary>The mask behind dialogs and the wait circle.</summary>
        PopUpMask = 0,
        HelpMask = 1,
        StageSelectMask = 2,
        ItemMasterNoticeMask = 3,
        AllStopMask = 4,
        AllStopMask2 = 5,
    }

    public static QorMaskManager Instance => Objects.Only(ref instance);

    protected override void CreationStep()
    {
        instance = this;
        // Same length and order as the objects; a missing object leaves null at its index, so that
        // later types keep theirs.
        maskAnimations = new QorMaskAnimation?[maskObjects.Length];
        for (var type = 0; type < maskObjects.Length; type++)
        {
            if (maskObjects[type].Alive() is not { } mask)
                continue;
            // Its animation finds its parts when it first becomes active.
            mask.SetActive(true);
            maskAnimations[type] = mask.Get<QorMaskAnimation>() ?? mask.Add<QorMaskAnimation>();
            mask.SetActiveTree(false);
        }
    }

    protected override void DestructionStep()
    {
        // A newer manager may have taken the place already, and must keep it.
        if (instance == this)
            instance = null;
    }

    public void OpenMask(MaskType type) => OpenMask(type, FadeTime(type));

    public void OpenMask(MaskType type, float time)
    {
        // A type past the end of the alphas gets 0: nothing is seen, but the mask still takes the
        // touches.
        if (Animation(type) is { } mask)
            mask.StartMask(time, (int)type < maskAlphas.Length ? maskAlphas[(int)type] : 0);
    }

    /// <summary>Takes the touches, but nothing is seen.</summary>
    public void OpenMaskCollider(MaskType type) => Animation(type)?.StartMaskColliderOnly();

    public void CloseMask(MaskType type) => CloseMask(type, FadeTime(type));

    public void CloseMask(MaskType type, float time) => Animation(type)?.CloseMask(time);

    /// <summary>What lies behind a mask that is being closed can be touched already.</summary>
    public void GiveTouchesFree(MaskType type) => Animation(type)?.GiveTouchesFree();

    public void OpenMask(QorMaskAnimation ma, float ftime, float a) => ma.StartMask(ftime, a);

    public void OpenMask(QorMaskAnimation ma, float ftime, float alpha, float r, float g, float b, float a) =>
        ma.StartMask(ftime, alpha, new(r, g, b, a));

    public void CloseMask(QorMaskAnimation ma, float ftime) => ma.CloseMask(ftime);

    public void CloseMask(QorMaskAnimation ma, float ftime, float r, float g, float b, float a) => ma.CloseMask(ftime, new(r, g, b, a));

    public SceneObject? getMaskObject(MaskType type) => (uint)type < maskObjects.Length ? maskObjects[(int)type].Alive() : null;

    /// <summary>
    /// Also true for a mask that only takes touches, and during a fade-out, as the object is
    /// switched off only at its end.
    /// </summary>
    public bool CheckMaskVisible(MaskType type) => getMaskObject(type) is { Active: true };

    public void SetButtonMessage(SceneObject? target, string function) => Set(ButtonMessage, target, function);

    public void ClearButtonMessage() => Set(ButtonMessage, null, "");

    public void SetButtonMessage2(SceneObject? target, string function) => Set(ButtonMessage2, target, function);

    public void ClearButtonMessage2() => Set(ButtonMessage2, null, "");

    static void Set(ButtonMessage? message, SceneObject? target, string function)
    {
        if (message != null)
            (message.Target, message.FunctionName) = (target, function);
    }

    /// <summary>
    /// A negative type becomes a huge uint, so one comparison guards both ends. With two fade
    /// times, type 1 reads the second and type 2 gets 0.3 seconds.
    /// </summary>
    float FadeTime(MaskType type) => (uint)type < maskFadeTimes.Length ? maskFadeTimes[(int)type] : UsualFade;

    QorMaskAnimation? Animation(MaskType type) => (uint)type < maskAnimations.Length ? maskAnimations[(int)type].Alive() : null;
}
