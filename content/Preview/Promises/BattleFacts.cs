using Vantoria.Game.Core;
using State = Vantoria.Game.Battle.Manager.QorBattleManager.BattleState;

namespace Vantoria.Content.Preview.Promises;

/// <summary>What a battle shows of the rules of its stage, noted frame by frame.</summary>
internal sealed class BattleFacts
{
    readonly Dictionary<int, int> fallenIn = [];
    readonly HashSet<int> cameBack = [], foesFallen = [];
    readonly Dictionary<int, int> presents = [];

    /// <summary>Jobs and levels of the members, as they came in.</summary>
    public (int Job, int Level)[] Members { get; private set; } = [];

    /// <summary>Damage by a blow of a stronger and of a weaker attribute, times that of an equal one.</summary>
    public (float Strong, float Weak) Attributes { get; private set; }

    /// <summary>Turns through which somebody rests after a flight.</summary>
    public int LongestRest { get; private set; }

    public int Fallen => fallenIn.Count;

    /// <summary>Fallen in one wave and up again in a later one.</summary>
    public int CameBack => cameBack.Count;

    public int FoesFallen => foesFallen.Count;

    /// <summary>Opened in all waves.</summary>
    public int Presents => presents.Values.Sum();

    /// <summary>Feats of a planet's stage, as they stood last.</summary>
    public int[] Feats { get; private set; } = [];

    public int Kicks { get; private set; }

    /// <summary>A wave that takes tickets was offered.</summary>
    public bool IsVaultOpen { get; private set; }

    /// <summary>Where somebody else is after the same things: whether the player got them.</summary>
    public bool IsBagTaken { get; private set; }

    public void See(QorBattleManager battle)
    {
        var run = QorDynamicStatusManager.Instance;
        (Feats, Kicks) = ([.. battle.GetFrontierAchieveFlagList()], run.BattleData.GetTotalShotCount(true));
        presents[battle.nowWaveIndex] = Math.Max(presents.GetValueOrDefault(battle.nowWaveIndex),
            run.BattleData.Anniv17GaugeOpenIndex + run.BattleData.Anniv17GaugeOpenIndexNotYet);
        IsVaultOpen |= battle.battleState == State.SelectPayWave;
        if (battle.battleState is not (State.Battle or State.WinWait or State.Win or State.WinGUI))
            return;
        IsBagTaken = battle.Victory.Counts;
        if (Members.Length == 0)
            Begin(battle);
        foreach (var unit in battle.playerUnits.Select(unit => unit.Alive()).OfType<QorPlayerBattleController2>())
        {
            var isDown = unit.nowMode is CharaMode.Dead or CharaMode.Out or CharaMode.DeadOut;
            if (isDown)
                fallenIn.TryAdd(unit.GetID(), battle.nowWaveIndex);
            else if (fallenIn.TryGetValue(unit.GetID(), out var wave) && battle.nowWaveIndex > wave)
                cameBack.Add(unit.GetID());
            LongestRest = Math.Max(LongestRest, unit.GetBuff(BuffType.ForbidShot)?.restTurn ?? 0);
        }
        foreach (var foe in battle.enemyUnits)
            if (foe.Alive() is { nowMode: CharaMode.Dead or CharaMode.Out or CharaMode.DeadOut } enemy)
                foesFallen.Add(enemy.GetID());
    }

    void Begin(QorBattleManager battle)
    {
        Members = [.. battle.playerUnits.Select(unit => unit.Alive()).OfType<QorPlayerBattleController2>().Where(unit => unit.IsNpc())
            .Select(unit => (unit.GetJob(), unit.level))];
        const int light = 101, dark = 102;
        Attributes = battle.IsNewAttributeBattle()
            ? (battle.GetNewAttributeRate(light, dark, false, false, false, false, out _),
                battle.GetNewAttributeRate(light, light, false, false, false, true, out _))
            : (battle.GetAssailantForcedAttributeRate(AttributeType.Goo, AttributeType.Choki, false, out _),
                battle.GetAssailantForcedAttributeRate(AttributeType.Choki, AttributeType.Goo, false, out _));
    }
}
