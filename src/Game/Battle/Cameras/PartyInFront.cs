namespace Vantoria.Game.Battle.Cameras;

/// <summary>
/// Moves the party's bodies towards the orthographic camera while it renders, so that they are drawn in front of enemies of any size, and each in
/// front of the one before it: companions often come to rest on the same spot. The thrown unit is drawn in front of all others. Sits on the battle's
/// camera.
/// </summary>
public sealed class PartyInFront : Component, ICameraSteps
{
    /// <summary>Units towards the eye. The largest of the Hush are three deep.</summary>
    const float Party = 4, Apart = 0.9f, Thrown = 10;

    readonly List<(Transform Body, Vector3 Place)> moved = [];

    public void BeforeRender(Camera c)
    {
        if (QorBattleManager.Instance.Alive() is not { } battle)
            return;
        var depth = Party;
        foreach (var unit in battle.playerUnits)
        {
            if (unit.Alive()?.GetAvatar()?.GetAvatarBody() is not { } body)
                continue;
            var place = body.Transform.LocalPosition;
            moved.Add((body.Transform, place));
            body.Transform.Position += new Vector3(unit == battle.nowShotPlayer ? Thrown : depth, 0, 0);
            depth = Math.Min(depth + Apart, Thrown - Apart);
        }
    }

    public void AfterRender(Camera c)
    {
        foreach (var (body, place) in moved)
            body.LocalPosition = place;
        moved.Clear();
    }
}
