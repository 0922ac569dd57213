/*
 * Plays a hand that pulls or taps, beside a target in the battle or from the middle of the screen.
 * StartAnimation clears what ran before, stores target, offset and direction, and starts the
 * routine for the pull or the tap. LateStep then keeps the whole object at its target, while the
 * routines change the finger's picture and move only moveTransform within it. StopAnimation ends
 * both and hides the object.
 */
using System.Collections;

namespace Vantoria.Game.Battle.Hud;

/// <summary>The hand that shows how to pull, or where to tap.</summary>
public class QorBattleTutorialGUI : Component
{
    /// <summary>
    /// Indexes into animeTypeSpriteName, animeTypeOffsetPos and animeTypeSize, which need an entry
    /// for each picture in the same order.
    /// </summary>
    const int GUI_YUBI_HIKI = 0, GUI_YUBI_HANASHI = 1, GUI_YUBI_TAP1 = 2, GUI_YUBI_TAP2 = 3;
    const float PullWay = 116, PullTime = 0.7f, TapTime = 0.4f, FirstWait = 0.7f;

    /// <summary>The height for which offsets are told.</summary>
    const float UsualHeight = 614;

    /// <summary>
    /// In shares of the screen, as the camera's viewport counts them.
    /// </summary>
    static readonly Vector3 middle = new(0.5f, 0.5f, 0);

    /// <summary>Offset from the middle of the pulling hand.</summary>
    static readonly Vector3 fingertip = new(-17, 24, 0);

    /// <summary>The first is the finger.</summary>
    public Sprite?[] partsGUI = [];

    // Indexed by the picture of the hand.
    public string[] animeTypeSpriteName = [];
    public Vector3[] animeTypeOffsetPos = [], animeTypeSize = [];

    public Transform? moveTransform;

    /// <summary>Shown with a pull: an instruction, and beads along its way.</summary>
    public SceneObject? pullWords;

    public Transform[] pullBeads = [];

    internal TutorialAnime animeType;

    Transform? anchorTarget;

    /// <summary>Offset from the target, as a share of the screen's width and the usual height; without a target in units from the middle.</summary>
    Vector3 anchorOffset;

    Vector3 animeVector;

    public enum TutorialAnime
    {
        None = 0,
        Pull = 1,
        Tap = 2,
    }

    protected override void CreationStep()
    {
        foreach (var part in partsGUI)
            part.Alive()?.Object.SetActive(false);
        ShowPullHelp(false);
    }

    protected override void LateStep()
    {
        // Without a target or a battle camera the hand stays where it was last put.
        if (anchorTarget.Alive() is not { } target || QorBattleManager.Instance.Alive()?.battleCameraScr.Alive()?.nowCamera.Alive() is not { } camera)
            return;
        // X is added before the conversion, as a share of the width, and Y after it, in units: an
        // offset of (0.1, 0.1) means a tenth of the width to the side and 61.4 units up.
        Transform.LocalPosition = new HudView(camera).Place(camera.WorldToViewport(target.Position) + new Vector3(anchorOffset.X, 0, 0))
            + new Vector3(0, anchorOffset.Y * UsualHeight, 0);
    }

    /// <param name="t">Target of the hand.</param>
    /// <param name="vec">Direction in which it pulls.</param>
    public void StartAnimation(TutorialAnime atype, Transform? t, Vector3 offset, Vector3 vec)
    {
        // Has to come first: it clears the target and switches the object off, which is why both
        // are set again below.
        StopAnimation();
        (anchorTarget, animeType, anchorOffset, animeVector) = (t, atype, offset, vec);
        Object.SetActive(true);
        ShowPullHelp(atype == TutorialAnime.Pull);
        if (t == null && Camera.Main is { } camera)
            Transform.LocalPosition = new HudView(camera).Place(middle);
        if (atype != TutorialAnime.None)
            StartRoutine(atype == TutorialAnime.Pull ? startPullAnimation() : startTapAnimation());
    }

    public void StopAnimation()
    {
        StopRoutines();
        anchorTarget = null;
        if (moveTransform != null)
        {
            // The tween is stopped before the reset, or it would go on moving the hand away from
            // zero.
            Tween.Stop(moveTransform.Object);
            (moveTransform.LocalPosition, moveTransform.LocalScale) = (Vector3.Zero, Vector3.One);
        }
        Object.SetActive(false);
    }

    void ShowPullHelp(bool shown)
    {
        pullWords.Alive()?.SetActive(shown);
        // The beads share the way evenly from the fingertip on: four beads stand at 0, 29, 58 and
        // 87 of the 116 units.
        var step = Maths.Normal(animeVector) * PullWay / pullBeads.Length;
        for (var i = 0; i < pullBeads.Length; i++)
        {
            pullBeads[i].Object.SetActive(shown);
            pullBeads[i].LocalPosition = animeTypeOffsetPos[GUI_YUBI_HIKI] with { Z = 0 } + fingertip + step * i;
        }
    }

    void changeSprite(int index)
    {
        if (partsGUI is not [{ } finger, ..] || index >= animeTypeSpriteName.Length)
            return;
        finger.Object.SetActive(true);
        finger.SpriteName = animeTypeSpriteName[index];
        (finger.Transform.LocalPosition, finger.Transform.LocalScale) = (animeTypeOffsetPos[index], animeTypeSize[index]);
    }

    void Draw(bool sw)
    {
        if (partsGUI is [{ } finger, ..])
            finger.Enabled = sw;
    }

    IEnumerator startPullAnimation()
    {
        changeSprite(GUI_YUBI_HIKI);
        // The picture is prepared but not drawn until the first wait is over.
        Draw(false);
        yield return Wait.Seconds(FirstWait);
        Draw(true);
        while (moveTransform != null)
        {
            moveTransform.LocalPosition = Vector3.Zero;
            changeSprite(GUI_YUBI_HIKI);
            Tween.Move(moveTransform.Object,
                new() { To = Maths.Normal(animeVector) * PullWay, Time = PullTime, Local = true, Ease = EaseType.easeOutQuad });
            // The move takes 0.7 seconds, so the hand rests for 0.3 at the end before the picture
            // changes; one round lasts 2 seconds.
            yield return Wait.Seconds(1);
            changeSprite(GUI_YUBI_HANASHI);
            yield return Wait.Seconds(1);
        }
    }

    IEnumerator startTapAnimation()
    {
        // A pull stopped during its first wait leaves the finger undrawn.
        Draw(true);
        moveTransform.Alive()?.LocalPosition = anchorOffset;
        // The sum 2 + 3 - picture swaps the two pictures, 2 to 3 and 3 to 2, until StopAnimation
        // ends the routine.
        for (var picture = GUI_YUBI_TAP1; ; picture = GUI_YUBI_TAP1 + GUI_YUBI_TAP2 - picture)
        {
            changeSprite(picture);
            yield return Wait.Seconds(TapTime);
        }
    }
}
