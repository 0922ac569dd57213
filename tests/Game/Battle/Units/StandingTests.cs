using Vantoria.Game.Battle.Units.Party;

namespace Vantoria.Game.Tests.Battle.Units;

/// <summary>Who has come to rest stays on a ramp, but not beside a board.</summary>
public class StandingTests
{
    [Theory]
    [InlineData(11.35f, 0, 0f)]    // its middle is outside of a board that ends at 11
    [InlineData(8.65f, 0, 0f)]
    [InlineData(10.9f, 0, 2f)]
    [InlineData(10, 20, 2.1f)]
    public void Nobody_hangs_at_an_edge(float place, float tilt, float height)
    {
        using var run = new FieldRun();
        run.Box("Board", 1.85f, 10, .3f, 2 / MathF.Cos(tilt * MathF.PI / 180)).Turned(tilt, 0, 0);
        var unit = run.Unit<QorPlayerBattleController2>(unit =>
        {
            var body = unit.Object.Get<CapsuleCollider>()!;
            (body.Center, body.Material.Friction) = (new(0, .7f, 0), 0);
            unit.myAvatar = run.Run.Make<QorAvatar>(avatar => avatar.myColliders = [body]);
        });
        (unit.nowMode, unit.Transform.Position) = (CharaMode.Standby, new(0, 2.1f, place));

        run.Run.Seconds(3);
        Assert.Equal(height, unit.Transform.Position.Y, .15f);
    }
}
