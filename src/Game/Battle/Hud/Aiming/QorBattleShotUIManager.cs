namespace Vantoria.Game.Battle.Hud.Aiming;

/// <summary>Holds the extra aiming widgets of some members: one of each type, shared by the whole party.</summary>
public partial class QorBattleShotUIManager : Component
{
    public UIUserInfo[] UIUserInfoArray = [];

    /// <summary>Widgets by their type.</summary>
    public SceneObject?[] shotUIObjects = [];

    readonly QorBattleShotUIBase?[] shotUIInstance = new QorBattleShotUIBase?[Enum.GetValues<ShotUIType>().Length];

    public enum ShotUIType
    {
        Roulette = 0,
        SkillSwitch = 1,
        RouletteRuzidoz = 2,
        RouletteGekiChitose = 3,
        SkillSwitch2 = 4,
    }

    /// <summary>The jobs that use a kind.</summary>
    public class UIUserInfo
    {
        public ShotUIType type;
        public int[] jobIDArray = [];
    }

    protected override void EnableStep()
    {
        if (QorBattleManager.Instance.Alive() is not { } battle)
            return;
        battle.battleShotUIManager = this;
        battle.OnChangedBattleState.Add(FollowBattle);
    }

    protected override void DisableStep()
    {
        if (QorBattleManager.Instance.Alive() is not { } battle)
            return;
        if (battle.battleShotUIManager == this)
            battle.battleShotUIManager = null;
        battle.OnChangedBattleState.Remove(FollowBattle);
    }

    /// <summary>Creates the dials and switches that the party's units need.</summary>
    public void Initialize()
    {
        if (QorBattleManager.Instance.Alive() is not { } battle)
            return;
        foreach (var users in UIUserInfoArray)
        {
            var kind = (int)users.type;
            if (shotUIInstance[kind] == null && kind < shotUIObjects.Length && Array.Exists(users.jobIDArray, battle.CheckJobInParty))
                shotUIInstance[kind] = Instantiate(shotUIObjects[kind], Transform)?.At(0, 0).Scaled(1, 1).Get<QorBattleShotUIBase>();
        }
    }

    /// <summary>The widget of a type; null when no member uses it.</summary>
    public QorBattleShotUIBase? GetBattleShotGUI(ShotUIType type) =>
        (uint)type < (uint)shotUIInstance.Length ? shotUIInstance[(int)type].Alive() : null;

    public T? GetBattleShotGUI<T>(ShotUIType type) where T : QorBattleShotUIBase => GetBattleShotGUI(type) as T;

    /// <summary>The player can pick one of the unit's skills.</summary>
    internal bool IsChoosing(QorPlayerBattleController2 unit) => ChoiceOf(unit) != null;

    /// <summary>Upper edge of the signs among which the player picks one of the unit's skills; 0 for none.</summary>
    internal float TopOfChoice(QorPlayerBattleController2 unit) =>
        ChoiceOf(unit) is { } signs ? signs.Transform.LocalPosition.Y + signs.reach.Y : 0;

    QorBattleShotUIBase? ChoiceOf(QorPlayerBattleController2 unit) =>
        Array.Find(shotUIInstance, widget => widget.Alive() is SkillSwitch { userBC: { } user } && user == unit);

    // Kept for its callers; the widgets are destroyed with the scene.
    public void Finale() { }

    void FollowBattle(QorBattleManager.BattleState state)
    {
        if (state is QorBattleManager.BattleState.Enter or QorBattleManager.BattleState.Lose)
            Initialize();
    }
}
