namespace Vantoria.Game.Battle.Manager;

// Data of a tutorial.
public partial class QorBattleManager
{
    public enum TutorialPhaseType
    {
        None = 0,
        WaveWait = 1,
        Info = 2,
        PullInfo = 3,
        ShotWait = 4,
        WinWait = 5,
        Wait = 6,
        CameraPos = 7,
        CameraPlayer = 8,
        TapInfo = 9,
        TapWait = 10,
        TurnWait = 11,
    }

    /// <summary>The steps of one tutorial, and where it begins.</summary>
    public class TutorialData
    {
        internal const int MAX_PHASE_DATA = 10;

        const int MAX_PHASE_PARAM = 5;

        /// <summary>1: it is kept that the player has seen this.</summary>
        public int saveFlag;

        /// <summary>Ids from 1 are stored on the server, from 1000 on the device.</summary>
        public int saveId;

        public int tutorialId;
        public bool isComplete;
        public StartType startType;

        /// <summary>0 or less: any.</summary>
        public int areaId, stageId, waveNo, rankMin, rankMax;

        public int phaseCount;
        public readonly TutorialPhaseType[] phaseTypes = new TutorialPhaseType[MAX_PHASE_DATA];
        public readonly int[][] phaseDatas = [.. Enumerable.Range(0, MAX_PHASE_DATA).Select(_ => new int[MAX_PHASE_PARAM])];

        public enum StartType
        {
            WaveStart = 0,
            Lose = 1,
            SkillReady = 2,
        }

        public void SetData(int phaseNo, TutorialPhaseType phaseType, int param0, int param1, int param2, int param3, int param4)
        {
            if ((uint)phaseNo >= MAX_PHASE_DATA)
                return;
            phaseTypes[phaseNo] = phaseType;
            phaseDatas[phaseNo] = [param0, param1, param2, param3, param4];
        }

        /// <summary>The phase with this number; none after the last one.</summary>
        public TutorialPhaseType GetNowPhaseType(int phaseNo) => (uint)phaseNo < MAX_PHASE_DATA ? phaseTypes[phaseNo] : TutorialPhaseType.None;

        public int GetData(int phaseNo, int paramNo) =>
            (uint)phaseNo < MAX_PHASE_DATA && (uint)paramNo < MAX_PHASE_PARAM ? phaseDatas[phaseNo][paramNo] : 0;
    }
}
