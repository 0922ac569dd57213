/*
 * Answers questions about the battle's units, bounds, tickets and stage and sets a few switches,
 * mostly by reading what other members keep. Its own state is the download counter with its
 * switch, and the flag of the warning dialog. SetCheckBattlePatchDownloadSize starts the counter,
 * AddBattlePatchDownloadSizeValue raises it, and two getters read the switch and the sum.
 */
namespace Vantoria.Game.Battle.Manager;

// Nothing in the game uses these members yet, and the other files do without them.
public partial class QorBattleManager
{
    /// <summary>
    /// Set by loadingWarningDialogMessage; nothing here clears it, so a second wait needs it set to
    /// false first.
    /// </summary>
    internal bool loadingWarningDialogClose;

    /// <summary>Bytes downloaded for a battle, for test scenes.</summary>
    bool CheckBattlePatchDownloadSize;
    int BattlePatchDownloadSizeValue;

    public bool CheckBattleInitData() => StartCheck.IsPartyValid();

    /// <summary>
    /// Zeroes the sum as it turns the switch on, so it belongs before the first addition: after it,
    /// adding 300 and 200 gives 500. A later call starts from 0 again.
    /// </summary>
    public void SetCheckBattlePatchDownloadSize() => (BattlePatchDownloadSizeValue, CheckBattlePatchDownloadSize) = (0, true);

    public int GetTotalBattleUsePremiumTicketCount() => Tickets.Red;

    public BattleRankType GetBattleRankType() => nowRankType;

    public int[] GetmtbResumeList() => Report.carried;

    public int CountFrontierAchive() => Frontier.NotedCount;

    /// <summary>Units on the layers of a mask.</summary>
    public List<QorBattleController2> GetUnits(int layer)
    {
        // A new list, which the caller may change without touching the manager's own. Enemies come
        // first, then players, gimmicks and coins, whatever the mask.
        var units = new List<QorBattleController2>();
        foreach (var (kind, of) in (ReadOnlySpan<(Layer, List<QorBattleController2>)>)
            [(Layer.Enemy, enemyUnits), (Layer.Player, playerUnits), (Layer.Gimmick, gimmickUnits), (Layer.StageCoin, coinUnits)])
        {
            // The shift binds tighter than the &, so this tests a single bit: a layer numbered 3
            // is wanted when the mask contains 8.
            if ((layer & 1 << (int)kind) != 0)
                units.AddRange(of.Where(unit => unit != null));
        }
        return units;
    }

    public Bounds GetAllPlayerBoundingBox() => allPlayerBounds;

    public Bounds GetAllSupporterBoundingBox() => allSupporterBounds;

    public Bounds GetAllCharacterBoundingBox() => allCharacterBounds;

    public QorStage2? GetStageScr() => nowStageScr;

    public QorSpecialSkillData? GetSpecialSkillData(int jobId) => Tables.SpecialSkills.Of(jobId);

    public string GetSpecialSkillType(int jobId, int equipItemId) => Tables.SpecialSkills.PreviewType(jobId, equipItemId);

    public int GetSpecialItemWeaponId(int jobId) => GetSpecialSkillData(jobId)?.ItemWeaponId ?? 0;

    internal void loadingWarningDialogMessage(CallBackType Type)
    {
        QorPopUpManager.Instance.RemoveDialog();
        loadingWarningDialogClose = true;
    }

    public bool GetCheckBattlePatchDownloadSize() => CheckBattlePatchDownloadSize;

    public int GetBattlePatchDownloadSizeValue() => BattlePatchDownloadSizeValue;

    public void AddBattlePatchDownloadSizeValue(int val) => BattlePatchDownloadSizeValue += val;

    public List<QorDeckEffectData> GetDeckEffectDatas() => m_DeckEffectDatas;

    public void UpdatePlayerName() => bchara.Alive()?.UpdatePlayerName();

    public void UpdatePlayerParam() => bchara.Alive()?.UpdatePlayerParam();

    public bool ExistBuff(BuffType[]? buffTypes, BuffType buffType) => buffTypes is not null && Array.IndexOf(buffTypes, buffType) >= 0;

    public bool GetdrawStageClearTimeFlag() => drawStageClearTimeFlag;

    public bool CheckItsChallengeStage(int sid)
    {
        // Groups from 10,000 on count, except 10,000,001 to 99,999,998: 9,999 is false, 10,000 and
        // 10,000,000 are true, 10,000,001 is false, 99,999,999 is true. An unknown stage, or one
        // whose group can't be read, is no challenge.
        const int firstChallenge = 10_000, firstOther = 10_000_001, lastOther = 99_999_998;
        var group = 0;
        return QorGenericFunction.Instance.GetEventStageData(sid) is { } stage && stage.Read("group_type", ref group)
            && group >= firstChallenge && group is not (>= firstOther and <= lastOther);
    }

    public bool ScoreAttackCheckCondition() => ScoreAttack.Marks is not null;

    /// <summary>Plays the end of a stage, for authoring.</summary>
    public void startStageAnimationForNextWaveFromEditor()
    {
        if (nowStageScr != null)
            StartRoutine(WaveChange.Journey.Leave(nowStageScr));
    }

    public void SetDisableTimeStopTheSearchGimmick(bool sw) => disableTimeStopTheSearchGimmick = sw;

    public void AllowPlayCameraParticle()
    {
        isAllowPlayCameraParticle = true;
        // The permission is given already, so a delayed one that may still be waiting is stopped.
        StopRoutine(nameof(WaitAndAllowCameraParticle));
    }

    public bool CheckTutorialPhase(int p) => Tutorial.CheckTutorialPhase(p);

    public bool CheckTutorialTypePhase(int t, int p) => Tutorial.CheckTutorialTypePhase(t, p);

    public int PreviewStartSkillNo => preViewStartSkillNo;

    public void SetPauseMenuOpenFlag(bool flag) => PauseMenu.IsOpen = flag;

    public void UpdatepauseMenuFlag(bool sw) => PauseMenu.IsOffered = sw;
}
