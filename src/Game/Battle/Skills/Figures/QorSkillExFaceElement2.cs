/*
 * Plays a list of faces on the owner's avatar through a coroutine that the avatar runs.
 * SetupElement fetches the avatar and clears started, and the first RunElement that finds an
 * avatar and a filled list starts the sequence. EndElement is not overridden here, so only
 * StopElement cuts the faces short.
 */
using System.Collections;

namespace Vantoria.Game.Battle.Skills.Figures;

/// <summary>One face after another, also after the skill is over.</summary>
public class QorSkillExFaceElement2 : QorSkillBaseElement2
{
    public ChangeMode changeMode;
    public List<FacePlaySet> facePlayList = [];

    bool started;

    QorAvatar? parentAvatar;

    public enum ChangeMode
    {
        Default = 0,

        /// <summary>Again and again for the element's time.</summary>
        Loop = 1,
    }

    public override void SetupElement()
    {
        base.SetupElement();
        started = false;
        if (parentBattleController.Alive() is { } unit)
            parentAvatar = unit.GetAvatar();
    }

    public override void RunElement()
    {
        if (started || parentAvatar.Alive() is not { } avatar || facePlayList.Count == 0)
            return;
        started = true;
        // The coroutine runs on the avatar, which outlives the skill.
        avatar.StopRoutine(nameof(ExecChangeFace));
        avatar.StartRoutine(nameof(ExecChangeFace), ExecChangeFace(avatar));
    }

    public override void StopElement() => parentAvatar.Alive()?.StopRoutine(nameof(ExecChangeFace));

    IEnumerator ExecChangeFace(QorAvatar avatar)
    {
        // The time is checked only after a whole pass: with faces of 1 and 2 seconds and a
        // keepTime of 4, Loop starts a second pass at about 3 and ends at about 6.
        var end = Time.Now + keepTime;
        do
        {
            foreach (var face in facePlayList)
            {
                avatar.ChangeFace(face.toFace, face.duration);
                yield return Wait.Seconds(face.duration);
            }
            yield return Wait.FrameEnd;
        }
        while (changeMode == ChangeMode.Loop && Time.Now < end);
    }

    public record FacePlaySet
    {
        public QorAvatar.LooksType toFace;

        /// <summary>Seconds.</summary>
        public float duration;
    }
}
