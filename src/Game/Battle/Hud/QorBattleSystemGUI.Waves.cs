/*
 * Announces waves by a label and, for all but normal ones, by a warning with tapes and an alarm.
 * StartWaveEvent hides the bonuses, colours the band and chooses the path: a normal wave goes
 * straight to StartExWaveText, while others run goWaveBossEvent, with Alarm beside it, and get the
 * label only in some cases. CallWave is where both paths reach the label. Tapes moved for a bonus
 * wave leave their usual positions in usualTapePlaces, and the next warning puts them back.
 */
using System.Collections;

namespace Vantoria.Game.Battle.Hud;

// Waves and bosses.
public partial class QorBattleSystemGUI
{
    const int FiveWaveStage = 17701, AlarmCount = 3;

    /// <summary>Seconds from the warning to the wave's name.</summary>
    const float NameAfterWarning = 3;

    /// <summary>The whole warning.</summary>
    public SceneObject? waveBossObject;

    /// <summary>Words before a boss, before an extra boss, and before a bonus wave.</summary>
    public Label? waveBossWords, waveExBossWords, waveShipBonusWords;

    public Sprite? waveBossGaugauSprite, waveShipBonusSprite;
    public ColorTween? waveBossGaugauTween, waveShipBonusTween;

    /// <summary>The band behind.</summary>
    public Sprite? waveBgSprite;

    /// <summary>
    /// Behind all waves but the bonus one, normal waves included; both colours are about half
    /// transparent.
    /// </summary>
    public Color bgColorDefault = new(254 / 255f, 1 / 255f, 1 / 255f, 128 / 255f),
        bgColorShipBonus = new(30 / 255f, 30 / 255f, 30 / 255f, 128 / 255f);

    /// <summary>The first two are seen before every boss, all of them before an extra one.</summary>
    public QorWaveBossGUI?[] waveBossGUI = [];

    public Sprite?[] warningTapeSpriteList = [], warningTapeSpriteShipBonusList = [];

    /// <summary>Seconds.</summary>
    public float waveBossDispTime = 3;

    /// <summary>Distance of the first two tapes from the middle, in landscape and in portrait.</summary>
    public float waveBossH_Y = 265.5f, waveBossV_Y = 350;

    /// <summary>Heard with the number of a wave.</summary>
    public string waveSoundName = "";

    public string waveBossSoundName = "";
    public float waveBossSoundVolume = 0.5f;

    /// <summary>Positions of the tapes before a bonus wave.</summary>
    public Vector3[] waveShipBonusTelopPos = [];

    public float[] waveShipBonusTelopZ = [];

    /// <summary>
    /// Filled by LayForBonus, and emptied when the next warning begins; empty unless the last
    /// warning was for a bonus wave.
    /// </summary>
    readonly List<Vector3> usualTapePlaces = [];

    /// <param name="waveNo">From 1.</param>
    public void StartWaveEvent(QorStage2.WavePopupType popType, int waveNo, float delay)
    {
        // Both are written over the ground.
        HideBonuses();
        waveBgSprite.Alive()?.Color = popType == QorStage2.WavePopupType.ExShipBonus ? bgColorShipBonus : bgColorDefault;
        // Only a normal wave uses the caller's delay; after a warning the label waits for
        // NameAfterWarning instead.
        if (popType == QorStage2.WavePopupType.Normal)
        {
            StartExWaveText(popType, waveNo, delay);
            return;
        }
        StartRoutine(goWaveBossEvent(popType));
        var hasName = QorDynamicStatusManager.Instance.Alive()?.SelectStageID == FiveWaveStage
            || Battle?.IsBattleWaveType(BattleWaveType.Lupin) == true
            || popType == QorStage2.WavePopupType.Boss && waveGUI.Alive()?.ExistsAdditionalWaveLabelText() == true;
        if (hasName)
            StartExWaveText(popType, waveNo, NameAfterWarning);
    }

    public void StartExWaveText(QorStage2.WavePopupType popType, int waveNo, float delay)
    {
        // Below a thousandth of a second the label is started within this call, without a routine.
        const float atOnce = 0.001f;
        if (delay < atOnce)
            CallWave(popType, waveNo);
        else
            StartRoutine(NameWave(popType, waveNo, delay));
    }

    public void StartExBossLevelText(int myLv, int bossLv) => StartRoutine(WaitExBossLevelText(myLv, bossLv));

    IEnumerator WaitExBossLevelText(int myLv, int bossLv)
    {
        if (waveGUI != null)
            yield return StartRoutine(waveGUI.WaitExBossText(myLv, bossLv));
    }

    /// <summary>
    /// Does nothing unless both picture and tween exist, not even hide the picture. The colour is
    /// set back before the restart, so the picture does not begin with what the last run left.
    /// </summary>
    static void Flash(Sprite? picture, ColorTween? tween, bool on)
    {
        if (picture == null || tween == null)
            return;
        picture.Object.SetActive(on);
        if (!on)
            return;
        picture.Color = tween.From;
        tween.Restart();
    }

    IEnumerator NameWave(QorStage2.WavePopupType popType, int waveNo, float delay)
    {
        yield return Wait.Seconds(delay);
        CallWave(popType, waveNo);
    }

    void CallWave(QorStage2.WavePopupType popType, int waveNo)
    {
        waveGUI.Alive()?.StartEvent(popType, waveNo);
        // Others come with an alarm.
        if (popType == QorStage2.WavePopupType.Normal && waveSoundName != "")
            QorSoundManager2.Instance.Alive()?.PlayAssetSe(waveSoundName, 1, 1);
    }

    IEnumerator goWaveBossEvent(QorStage2.WavePopupType popType)
    {
        var isBonus = popType == QorStage2.WavePopupType.ExShipBonus;
        StartRoutine(Alarm());
        waveBossObject.Alive()?.SetActive(true);
        waveBossWords.Alive()?.Enabled = popType == QorStage2.WavePopupType.Boss;
        waveShipBonusWords.Alive()?.Enabled = isBonus;
        waveExBossWords.Alive()?.Enabled = popType == QorStage2.WavePopupType.ExBoss;
        Flash(waveBossGaugauSprite, waveBossGaugauTween, !isBonus);
        Flash(waveShipBonusSprite, waveShipBonusTween, isBonus);
        // Must come before the loop below, which may store positions again. With two bonus waves
        // in a row, the bonus positions would otherwise be saved as the usual ones.
        for (var i = 0; i < usualTapePlaces.Count; i++)
            waveBossGUI[i].Alive()?.Transform.LocalPosition = usualTapePlaces[i];
        usualTapePlaces.Clear();
        for (var i = 0; i < waveBossGUI.Length; i++)
        {
            if (waveBossGUI[i].Alive() is not { } tape)
                continue;
            // For a boss the tapes 0 and 1 are started with true and the others with false; for an
            // extra boss all get true.
            if (isBonus)
                LayForBonus(tape, i);
            else
                tape.StartEvent(popType == QorStage2.WavePopupType.ExBoss || i < 2, popType == QorStage2.WavePopupType.ExBoss);
        }
        // None of these are seen before a bonus wave, the first two before a boss, and all before
        // an extra boss.
        for (var i = 0; i < warningTapeSpriteList.Length; i++)
            warningTapeSpriteList[i].Alive()?.Object.SetActive(!isBonus && (popType != QorStage2.WavePopupType.Boss || i < 2));
        foreach (var tape in warningTapeSpriteShipBonusList)
            tape.Alive()?.Object.SetActive(isBonus);
        // With the default of 3 seconds the warning goes about when a wave's name, if there is
        // one, comes.
        yield return Wait.Seconds(waveBossDispTime);
        waveBossObject.Alive()?.SetActive(false);
    }

    void LayForBonus(QorWaveBossGUI tape, int place)
    {
        // The position has to be saved before the tape is moved below.
        usualTapePlaces.Add(tape.Transform.LocalPosition);
        tape.StartEvent(true, false);
        // Either list may be shorter than the number of tapes; a tape beyond its end keeps its
        // position or its angle.
        if (place < waveShipBonusTelopPos.Length)
            tape.Transform.LocalPosition = waveShipBonusTelopPos[place];
        if (place < waveShipBonusTelopZ.Length)
            tape.Transform.LocalEuler = new(0, 0, waveShipBonusTelopZ[place]);
    }

    void PlaceTapes(bool lies)
    {
        // The first tape goes above the middle and the second below it, in landscape at 265.5 and
        // -265.5 by default; further tapes stay where they are.
        var y = lies ? waveBossH_Y : waveBossV_Y;
        for (var i = 0; i < Math.Min(waveBossGUI.Length, 2); i++)
            waveBossGUI[i].Alive()?.Transform.LocalPosition = new(0, i == 0 ? y : -y, 0);
    }

    IEnumerator Alarm()
    {
        // Sounds at 0, 1 and 2 seconds, in a routine of its own, so that the warning's time does
        // not depend on it.
        for (var i = 0; i < AlarmCount && waveBossSoundName != ""; i++)
        {
            QorSoundManager2.Instance.Alive()?.PlayAssetSe(waveBossSoundName, waveBossSoundVolume, 1);
            yield return Wait.Seconds(1);
        }
    }
}
