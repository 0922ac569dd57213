/*
 * Adds effects that depend on Rank to the end of the item show. ShowRank, the last step of
 * startEvent, plays the effect listed for the rank, then the background and front effects for new
 * items, and from FlashingRank on starts FlashStars. That loop has no end of its own: Release
 * stops the routines and then calls ResetFlash to bring the stars to rest.
 */
using System.Collections;

namespace Vantoria.Game.Battle.Hud;

// Additional effects for items of high ranks.
public partial class QorTicketGetPerform
{
    /// <summary>
    /// Compared with Rank, which is stars less one, so flashing begins at eight stars.
    /// </summary>
    const int FlashingRank = 7;
    const float FlashStep = 0.05f, FlashPause = 2;

    /// <summary>Plays the effects of ranks.</summary>
    public QorSkillManager2? rankSkillManager;

    /// <summary>Asset paths by rank; some are empty.</summary>
    public string[] rankSkillAssetPath = [];

    // Named after the number of stars.
    public string Rank6SkillAssetPathBG = "", Rank7SkillAssetPathBG = "", Rank8SkillAssetPathBG = "", Rank9SkillAssetPathBG = "";
    public string Rank7SkillAssetPathObj = "", Rank8SkillAssetPathObj = "", Rank9SkillAssetPathObj = "";

    /// <summary>Seconds in which the screen behind is seen.</summary>
    public float Rank6OverEfcMaskFadeReturnTime = 1.5f;

    /// <summary>Depth of these effects on a screen that lies, and on one that stands.</summary>
    public float Rank6OverEfcPosZH = -6.8f, Rank6OverEfcPosZV = -5;

    public QorRank8StarFlash[] Rank8StarFlash = [];

    void ShowRank()
    {
        // A rank beyond the list or an empty path plays nothing here; the effects below are still
        // tried.
        if (rankSkillManager != null && Rank < rankSkillAssetPath.Length && rankSkillAssetPath[Rank] != "")
            rankSkillManager.ExecMainAssetSkill(rankSkillAssetPath[Rank]);
        starRankOver6SkillEfcPlay(Rank);
        if (Rank >= FlashingRank)
            StartRoutine(FlashStars());
    }

    /// <summary>
    /// The fields count stars, the argument one less: rank 5 plays Rank6SkillAssetPathBG alone,
    /// rank 6 both Rank7 paths, and ranks below 5 or above 8 nothing.
    /// </summary>
    void starRankOver6SkillEfcPlay(int rank)
    {
        if (rankSkillManager == null || !IsNew)
            return;
        (string Back, string Front)? effects = rank switch
        {
            5 => (Rank6SkillAssetPathBG, ""),
            6 => (Rank7SkillAssetPathBG, Rank7SkillAssetPathObj),
            7 => (Rank8SkillAssetPathBG, Rank8SkillAssetPathObj),
            8 => (Rank9SkillAssetPathBG, Rank9SkillAssetPathObj),
            _ => null,
        };
        if (effects is not var (back, front))
            return;
        Rank6OverEfcPlay(back);
        Rank6OverEfcPlay(front);
        if (MaskObjectTween == null)
            return;
        // Fades the mask out so that the screen behind is seen, until BringMaskBack runs.
        MaskObjectTween.Play(false);
        CallLater(nameof(BringMaskBack), Rank6OverEfcMaskFadeReturnTime);
    }

    void Rank6OverEfcPlay(string path)
    {
        if (path == "")
            return;
        var isUpright = QorSceneManager.IsUpright;
        // The null check is in starRankOver6SkillEfcPlay, which has to stay the way in.
        rankSkillManager!.ExecParallelAssetSkill(new(0, 0, isUpright ? Rank6OverEfcPosZV : Rank6OverEfcPosZH), Quaternion.Identity, 0, 0, path, 0,
            AttributeType.None, PartsType.Body, false, 0, 0, Chance.Sure, 0, false);
    }

    void BringMaskBack()
    {
        // The window may be closing already.
        if (EnableTap)
            MaskObjectTween.Alive()?.Play();
    }

    IEnumerator FlashStars()
    {
        // With three stars, they start 0.05 s apart, flash on for the pause and are stopped before
        // the next round. The pause also gives the loop a yield when there are no stars.
        while (true)
        {
            foreach (var star in Rank8StarFlash)
            {
                star.StartFlashEffect();
                star.StartFadeEffect();
                yield return Wait.Seconds(FlashStep);
            }
            yield return Wait.Seconds(FlashPause);
            foreach (var star in Rank8StarFlash)
                Stop(star);
        }
    }

    void ResetFlash()
    {
        foreach (var star in Rank8StarFlash)
        {
            Stop(star);
            star.InitializeFlashEffect();
            star.InitializeFadeEffect();
        }
    }

    static void Stop(QorRank8StarFlash star)
    {
        star.StopFlashEffect();
        star.StopFadeEffect();
    }
}
