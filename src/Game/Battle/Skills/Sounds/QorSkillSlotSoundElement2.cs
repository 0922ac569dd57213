namespace Vantoria.Game.Battle.Skills.Sounds;

/// <summary>The rolling of a slot machine's reels: when they stop, the sound and its skill end.</summary>
public class QorSkillSlotSoundElement2 : QorSkillSoundElement2
{
    public PlayMode playMode;

    /// <summary>Seconds in which the long sound fades.</summary>
    public float soundStopFadeTime = 0.3f;

    /// <summary>Waits for the reels of the second chance.</summary>
    public bool isKakuhen;

    /// <summary>Found once.</summary>
    QorSlotBattleController2? slotBattleCont;
    bool setBc;

    int soundID = -1;

    /// <summary>Waits for the reels.</summary>
    bool play;

    public enum PlayMode
    {
        /// <summary>Doesn't wait for the reels.</summary>
        SE_NONE = 0,

        /// <summary>One sound that loops until the reels stop.</summary>
        SE_LONG_LOOP = 1,

        /// <summary>A short sound in each run.</summary>
        SE_SHORT_LOOP = 2,
    }

    public override void RunElement()
    {
        if (playMode == PlayMode.SE_LONG_LOOP)
        {
            if (recoveryFlag)
                return;
            play = true;
            soundID = PlaySE(audioName, Volume(audioVolume), audioPitch);
            return;
        }
        play |= playMode == PlayMode.SE_SHORT_LOOP;
        base.RunElement();
    }

    protected override void FrameStep()
    {
        if (!play)
            return;
        if (!setBc && GetBattleController() is QorSlotBattleController2 slot)
            (setBc, slotBattleCont) = (true, slot);
        if (slotBattleCont.Alive()?.isReelStopState(isKakuhen) == true)
            slotSoundStop();
    }

    void slotSoundStop()
    {
        play = false;
        if (playMode == PlayMode.SE_LONG_LOOP)
            QorSoundManager2.Instance.Alive()?.Stop(soundID, soundStopFadeTime);
        selfEndSkill();
    }

    void selfEndSkill()
    {
        SetEndFlag(true);
        slotBattleCont = null;
        runCount = 0;
        parentSkill.Alive()?.EndSkill();
    }
}
