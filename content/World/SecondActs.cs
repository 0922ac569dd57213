using static Vantoria.Content.World.Enemies;

namespace Vantoria.Content.World;

/// <summary>Bosses that fight on in another way when their hit points run low.</summary>
internal static class SecondActs
{
    /// <summary>Kinds whose name does not end in "All" belong to the highest ranks.</summary>
    /// <param name="Below">Percent of its hit points at which the change begins.</param>
    /// <param name="Power">
    /// Percent of the attack or defence before the change. Not used where its attribute changes. A blow loses only as much as the defence is worth,
    /// so a little more of it would not be felt.
    /// </param>
    public readonly record struct Act(ChangeStateType Kind, int Below, int Power = 100);

    static readonly Dictionary<EnemyDef, Act> all = new()
    {
        [Snuffer] = new(ChangeStateType.AttackUpAll, 60, 125),
        [MillWork] = new(ChangeStateType.DefUpAll, 40, 165),
        [LockKeepersCoat] = new(ChangeStateType.AttackUpAll, 60, 125),
        [TheGreatHush] = new(ChangeStateType.AttackUpAll, 70, 125),
        [OldMuffler] = new(ChangeStateType.DefUpAll, 50, 350),
        [QuayEcho] = new(ChangeStateType.AttackUpAll, 50, 115),
        [OrchardEcho] = new(ChangeStateType.ToWeakAll, 50),
        [LockEcho] = new(ChangeStateType.ToStrongAll, 50),
        [KilnEcho] = new(ChangeStateType.ToStrong, 50),
        [Visitors.Buzz] = new(ChangeStateType.AttackUpAll, 40, 115),
        [Visitors.EndlessScarf] = new(ChangeStateType.DefUp, 50, 200),
        [Visitors.ManySleeves] = new(ChangeStateType.AttackUp, 50, 115),
        [Visitors.QuiltedTower] = new(ChangeStateType.DefUpAll, 40, 220),
        [Visitors.IceFisher] = new(ChangeStateType.AttackUpAll, 40, 115),
    };

    public static Act Of(EnemyDef enemy) => all.GetValueOrDefault(enemy, enemy.SecondAct);
}
