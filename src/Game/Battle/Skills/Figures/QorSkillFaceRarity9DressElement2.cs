/*
 * Ties the face that the base class sets to a clip of the owner. UpdateElement watches the clip
 * and moves playType from NotPlay to Playing and, when the clip stops, to EndPlay, which resets
 * the face. EndElement does the reset if that hasn't happened yet.
 */
namespace Vantoria.Game.Battle.Skills.Figures;

/// <summary>The face lasts as long as a clip of the owner plays.</summary>
public class QorSkillFaceRarity9DressElement2 : QorSkillFaceElement2
{
    public string checkAnimationName = "";

    AnimPlayType playType;

    public enum AnimPlayType
    {
        NotPlay = 0,
        Playing = 1,
        EndPlay = 2,
    }

    public override void SetupElement()
    {
        base.SetupElement();
        playType = AnimPlayType.NotPlay;
    }

    public override void RunElement()
    {
        if (parentAvatar.Alive()?.Object.Active == true)
            base.RunElement();
    }

    public override void UpdateElement()
    {
        // With an empty name no clip is watched, so the face stays until EndElement.
        if (checkAnimationName == "" || playType == AnimPlayType.EndPlay)
            return;
        // A clip that hasn't begun leaves NotPlay as it is, so waiting for it doesn't count as its
        // end.
        if (isPlayingAnimation(checkAnimationName))
            playType = AnimPlayType.Playing;
        else if (playType == AnimPlayType.Playing)
            ResetFace();
    }

    public override void EndElement()
    {
        if (playType != AnimPlayType.EndPlay)
            ResetFace();
    }

    void ResetFace()
    {
        playType = AnimPlayType.EndPlay;
        if (parentAvatar.Alive() is { Object.Active: true } avatar)
            avatar.ResetFace();
    }

    bool isPlayingAnimation(string animationName)
    {
        foreach (var state in parentAvatar.Alive()?.GetAnimation()?.States ?? [])
        {
            // A clip that waited for its turn plays as a copy of itself.
            if (state.Enabled && state.Name.StartsWith(animationName, StringComparison.Ordinal))
                return true;
        }
        return false;
    }
}
