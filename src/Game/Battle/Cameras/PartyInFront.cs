namespace Vantoria.Game.Battle.Cameras;

/// <summary>
/// Moves the party's bodies towards the orthographic camera while it renders, so that they are drawn in front of enemies of any size, and each in
/// front of the one before it: companions often come to rest on the same spot. The thrown unit is drawn in front of all others, and who has grown faint
/// for it behind them, where no face shines through another. While he only waits for his kick the princess stands before him: things that he wears
/// hung over her face. Foes that have been pushed into each other are drawn one before the other, too: they would look like one. Sits on the battle's
/// camera.
/// </summary>
public sealed class PartyInFront : Component, ICameraSteps
{
    /// <summary>Units towards the eye for whatever covers the party, too, such as the water in which it stands.</summary>
    public const float Covers = 13;

    /// <summary>Units towards the eye. The largest of the Hush are three deep.</summary>
    const float Party = 4, Apart = 0.9f, Thrown = 10, Faint = -3;

    /// <summary>Distance at which two foes no longer run into each other, along the stage and in height.</summary>
    const float Width = 2.2f, Height = 2;

    /// <summary>How far such a foe comes towards the eye, and all of them at most: they stay behind the party.</summary>
    const float Foe = 1.7f, Foes = 3.4f;

    readonly List<(Transform Body, Vector3 Place)> moved = [];

    public void BeforeRender(Camera c)
    {
        if (QorBattleManager.Instance.Alive() is not { } battle)
            return;
        for (var i = 1; i < battle.enemyUnits.Count; i++)
        {
            if (battle.enemyUnits[i].Alive() is { } foe && foe.GetAvatar() is { } body && CountInside(battle.enemyUnits, i, foe) is > 0 and var inside)
                Move(body, Math.Min(inside * Foe, Foes));
        }
        var depth = Party;
        foreach (var unit in battle.playerUnits)
        {
            if (unit.Alive()?.GetAvatar() is not { } figure || unit == battle.nowShotPlayer)
                continue;
            Move(figure, figure.IsCleared ? Faint : depth);
            depth = Math.Min(depth + Apart, Thrown - Apart);
        }
        // Whoever a bell has called is thrown, too, but none of the party.
        if (battle.nowShotPlayer.Alive() is not { } next || next.GetAvatar() is not { } thrown)
            return;
        Move(thrown, Thrown);
        if (next.nowMode == CharaMode.Set && battle.princessUnit.Alive()?.GetAvatar() is { } princess)
            Move(princess, Thrown);
    }

    static int CountInside(List<QorBattleController2> foes, int before, QorBattleController2 foe)
    {
        var count = 0;
        for (var i = 0; i < before; i++)
        {
            if (foes[i].Alive() is not { } other || !other.IsRunning())
                continue;
            var way = other.Transform.Position - foe.Transform.Position;
            if (MathF.Abs(way.Z) < Width && MathF.Abs(way.Y) < Height)
                count++;
        }
        return count;
    }

    void Move(QorAvatar figure, float towardsEye)
    {
        Move(figure.GetAvatarBody()?.Transform, towardsEye);
        foreach (var thing in figure.Surroundings)
            Move(thing, towardsEye);
    }

    void Move(Transform? thing, float towardsEye)
    {
        if (thing == null)
            return;
        moved.Add((thing, thing.LocalPosition));
        thing.Position += new Vector3(towardsEye, 0, 0);
    }

    public void AfterRender(Camera c)
    {
        // The last one first: a unit that stands in the party twice has been moved twice.
        for (var i = moved.Count - 1; i >= 0; i--)
            moved[i].Body.LocalPosition = moved[i].Place;
        moved.Clear();
    }
}
