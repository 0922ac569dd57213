namespace Vantoria.Game.Battle.Hud.Aiming;

/// <summary>Something beside a pulled unit that decides about its shot.</summary>
public class QorBattleShotUIBase : Component
{
    public Vector3 adjustPos;

    /// <summary>From its middle to its left edge, and to its upper one.</summary>
    public Vector2 reach;

    /// <summary>The pulled unit that uses the widget; null for none.</summary>
    internal QorPlayerBattleController2? userBC;

    internal ShotRouletteResult nowResult;

    /// <summary>Where its user was last.</summary>
    Vector3 point;

    /// <summary>How far it has made room for the list of traits, which ends when its user flies.</summary>
    float aside;

    /// <summary>A sound of such a widget.</summary>
    public class ShotUISound
    {
        public string fileName = "";
        public float volume = 1, pitch = 1;

        public void Play()
        {
            if (fileName != "")
                QorSoundManager2.Instance.Alive()?.PlayAssetSe(fileName, volume, pitch);
        }
    }

    public virtual void SetUser(QorPlayerBattleController2? user)
    {
        userBC = user;
        if (user != null)
            aside = 0;
    }

    public virtual void EndUsing() => userBC = null;

    /// <param name="speed">Seconds of a round.</param>
    public virtual void SetSpeed(float speed) { }

    public int GetUserID() => userBC.Alive()?.GetID() ?? 0;

    /// <summary>Keeps it beside its user.</summary>
    public void AdjustUIPosition()
    {
        if (userBC.Alive() is not { } user)
            return;
        point = user.GetHpPoint();
        StayBehind();
    }

    /// <summary>Keeps it where its user was, while the camera follows the shot: it would lie over the numbers of the blow.</summary>
    private protected void StayBehind()
    {
        if (QorBattleManager.Instance.Alive() is not { } battle || battle.battleCameraScr.Alive()?.nowCamera.Alive() is not { } camera)
            return;
        var place = new HudView(camera).Place(camera.WorldToViewport(point)) + adjustPos;
        if (battle.battleRouletteGUI.Alive()?.TraitsCorner is { } traits && Transform.Parent!.ToLocal(traits) is var corner)
            aside = place.Y + reach.Y > corner.Y ? Math.Max(corner.X + reach.X - place.X, 0) : 0;
        place.X += aside;
        if (Vector3.DistanceSquared(place, Transform.LocalPosition) >= 1)
            Transform.LocalPosition = place;
    }
}
