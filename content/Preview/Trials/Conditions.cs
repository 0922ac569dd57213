namespace Vantoria.Content.Preview.Trials;

/// <summary>What a foe can be, for words such as "harder on the blinded".</summary>
/// <param name="Name">As a report calls it.</param>
internal sealed record Condition(string Name, Setting Setting)
{
    public Condition(string name, Action<QorBattleController2> set) : this(name, new Setting(set)) { }
}

internal static class Conditions
{
    /// <summary>Kinds of foes that only some words speak of.</summary>
    public const UnitFeature Features = UnitFeature.Douwa | UnitFeature.FairyTailAcnologia | UnitFeature.SevenSinRedDemon | UnitFeature.MagiYorishiro
        | UnitFeature.Zedure | UnitFeature.ReZero | UnitFeature.Inucurry | UnitFeature.Lilith | UnitFeature.Gimmick;

    /// <summary>Lives that no skill takes at once.</summary>
    public const int Many = 99;

    public static readonly Condition Wood = new("wood", foe => foe.SetAttribute(AttributeType.Goo)),
        Flame = new("flame", foe => foe.SetAttribute(AttributeType.Choki)), Water = new("water", foe => foe.SetAttribute(AttributeType.Par)),
        Light = new("light", foe => foe.SetNewAttribute((int)NewAttributeType.Hikari)),
        Dark = new("dark", foe => foe.SetNewAttribute((int)NewAttributeType.Yami)),
        Great = new("great", foe => foe.rare = (byte)QorBattleHpGUI.RareType.Boss),
        Rising = new("several lives", foe => Live(foe, Many)), FirstThrow = new("first throw", new Setting(Throw: 1)), SecondThrow = new("second throw", new Setting(Throw: 2));

    public static Condition Known(UnitFeature feature) => new(feature.ToString(), foe => foe.AddFeature(feature));

    /// <param name="power">As strong as skills lay it; some effects change the damage by themselves, and those are laid with none.</param>
    public static Condition With(BuffType effect, float power = 0) => new(effect.ToString(), foe => Lay(foe, effect, power));

    public static void Lay(QorBattleController2 unit, BuffType effect, float power = 1) =>
        unit.SetSkillBuff(effect, QorBuff2.RestTurnTypes.Default, 1, power, 1, null, null, null, null, null, null, 0, AttributeType.None,
            NewAttributeType.None);

    /// <summary>As much defence as hard foes have against a party of their level. A small blow against all of it costs a single hit point.</summary>
    public static void Harden(QorBattleController2 foe) => foe.defPower = .35f * QorBattleManager.Instance.playerUnits.Max(unit => unit.GetAtkPower());

    /// <summary>More than that single hit point.</summary>
    public static bool IsFelt(float taken) => taken > 2;

    /// <summary>Only for foes of a kind that gets up again.</summary>
    public static void Live(QorBattleController2 foe, int lives)
    {
        if (foe is not QorRevivalEnemyBattleController riser)
            return;
        riser.m_StatusRankDatas = lives > 0 ? [new() { RevivalCount = lives }] : [];
        riser.m_ReviveController.SetParameters(lives, 100, 0, 0);
    }

    public static int LivesOf(QorBattleController2 foe) =>
        foe is QorRevivalEnemyBattleController { HasLives: true } riser ? riser.m_ReviveController.CurrentRevivalCount : 0;
}
