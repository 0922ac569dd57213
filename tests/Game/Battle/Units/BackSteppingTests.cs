/*
 * Checks the hop with which an enemy ends its attack when it stands too near to the princess.
 * MakeEnemy places an enemy that is already attacking, GoNormalSkillSequence starts the attack,
 * and time then runs until the hop is over. The place where it lands depends on the line, on the
 * longest hop and on the other enemies, while falling on the way ends the hop at once.
 */
namespace Vantoria.Game.Tests.Battle.Units;

public class BackSteppingTests
{
    /// <summary>The princess stands at 0, and the line behind which enemies belong lies at 10.</summary>
    [Theory]
    [InlineData(3, 0, 10, 14)]          // too near to her
    [InlineData(12, 0, 12, 12)]         // behind the line
    [InlineData(12, 3, 12, 12)]         // in the air
    [InlineData(3, 0, 19, 19, 12, 16)]  // others are in the way
    public void It_ends_its_attack_on_its_own_side(float z, float y, float from, float to, float other = 50, float another = 50)
    {
        using var run = new FieldRun();
        run.Battle.Field.Princess = run.Run.Make<QorPrincessBattleController2>();
        // The others have to stand there before the hop looks for a free place. At the default of
        // 50 they are out of the way.
        foreach (var place in (float[])[other, another])
            MakeEnemy(run, place);
        var enemy = MakeEnemy(run, z);
        // The height is noted before the enemy is lifted, as it must come back down to it.
        var start = enemy.Transform.Position;

        enemy.GoNormalSkillSequence(0);
        enemy.Transform.Position += new Vector3(0, y, 0);
        run.Run.Seconds(3);

        Assert.InRange(enemy.Transform.Position.Z, from, to + 0.01f);
        Assert.Equal(start.Y, enemy.Transform.Position.Y, 0.01f);
        Assert.Equal(DirMode.Left, enemy.GetDirMode());
    }

    [Fact]
    public void Whoever_falls_in_the_hop_stays_where_it_is()
    {
        using var run = new FieldRun();
        run.Battle.Field.Princess = run.Run.Make<QorPrincessBattleController2>();
        var enemy = MakeEnemy(run, 0);

        enemy.GoNormalSkillSequence(0);
        // Four frames bring the enemy into the middle of the hop. The range from 0.1 to 9 below
        // proves that it had left its place but had not reached the line at 10.
        run.Run.Frames(4);
        enemy.SetNowMode(CharaMode.Dead);
        run.Run.Frames(2);
        var fallen = enemy.Transform.Position;
        run.Run.Seconds(1);

        Assert.InRange(fallen.Z, 0.1f, 9);
        Assert.Equal(fallen, enemy.Transform.Position);
    }

    /// <summary>
    /// The settings are made inside the callback, and the enemy joins enemyUnits afterwards, which
    /// makes it visible to enemies that hop later. One frame then passes before the test goes on.
    /// </summary>
    static QorBackPositionEnemyBattleController MakeEnemy(FieldRun run, float z)
    {
        var enemy = run.Run.Make<QorBackPositionEnemyBattleController>(unit =>
        {
            unit.Object.At(0, 0, z);
            unit.dirMode = DirMode.Left;
            var step = unit.m_BackPositionOverLine;
            (step.m_Enabled, step.m_OffsetDistanceFromPrincessLine, step.m_MaxDistance, step.m_RadiusOverlapping) = (true, 10, 4, 2);
            unit.myAvatar = unit.Object.With<QorAvatar>(avatar => avatar.myColliders = [unit.Object.With<BoxCollider>(box => box.Size = new(1, 1, 2))]);
        });
        enemy.nowMode = CharaMode.SecondSkill;
        run.Battle.enemyUnits.Add(enemy);
        run.Run.Frames(1);
        return enemy;
    }
}
