namespace Vantoria.Game.Battle.Units;

/// <summary>Lets a unit stand up again, so often as its level says.</summary>
public partial class QorReviveComponent : QorCharacterComponentBase
{
    public QorReviveController reviveController = new();

    /// <summary>By level.</summary>
    public int[] revivalCount = new int[5];

    public CountMode countMode;

    /// <summary>Percent of the most hit points.</summary>
    public int reviveHPRate = 100;

    public bool isResetBattleRetry = true;
    public ContinueTypes continueType;

    /// <summary>It came to the unit during the battle and goes without a trace.</summary>
    public bool isDynamicGeneration = true;

    internal bool isFinishedAddListener;

    public enum CountMode
    {
        /// <summary>The first number holds for all levels.</summary>
        useElement0 = 0,
        AsSkillLevel = 1,
    }

    /// <summary>What a continue does.</summary>
    public enum ContinueTypes
    {
        None = 0,

        /// <summary>All lives are there again.</summary>
        Default = 1,
    }

    public void getAssetBundleNames(List<string> abnames) => abnames.AddRange(reviveController.GetAssetBundleNames());

    public void Init() => Init(QorReviveController.SpriteRevivalTypes.Common);

    public void Init(QorReviveController.SpriteRevivalTypes iconType) => throw new NotImplementedException();

    public void OnChangedCharaMode(CharaMode oldMode) => throw new NotImplementedException();

    public QorReviveController GetReviveController() => reviveController;

    public void ResetComponent() => throw new NotImplementedException();

    public void Resume(string key) => throw new NotImplementedException();

    public void Recovery(string key) => throw new NotImplementedException();

    public void OnContinue(bool usePremiumTicket) => throw new NotImplementedException();
}
