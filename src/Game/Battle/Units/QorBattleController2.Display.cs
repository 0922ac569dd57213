namespace Vantoria.Game.Battle.Units;

/// <summary>How a unit is seen: shown or hidden, faded, tinted.</summary>
public partial class QorBattleController2
{
    /// <summary>The colour animations of a model's body and outline.</summary>
    const string BodyColor = "body", EdgeColor = "edge";

    /// <summary>Seconds in which a unit loses the colour of an effect.</summary>
    const float UncolorTime = 1;

    /// <summary>Never shown.</summary>
    internal bool isInvisible;

    bool isLockAlphaAnimation;

    public virtual Vector3 GetHpPoint() => myAvatar.Alive()?.GetHpPoint() ?? Transform.Position;

    /// <summary>Where its bar stands.</summary>
    public virtual Vector3 GetBarPoint() => GetHpPoint();

    public virtual bool IsShowHpGauge() => true;

    public void CloseHpPoint() => QorBattleManager.Instance.Alive()?.battleHpManagerGUI.Alive()?.CloseId(GetID());

    public virtual void SetDisplay(bool sw, bool linkcollider)
    {
        sw &= !isInvisible;
        var layer = LayerWhen(sw);
        if (GetAvatar() is { } avatar)
        {
            avatar.SetRendererLayer(layer);
            if (linkcollider)
                avatar.SetColliderLayer(layer);
        }
        foreach (var renderer in myRenderers)
            renderer.Alive()?.Object.Layer = layer;
        foreach (var group in PartGroups)
            group.SetDisplay(sw, true);
        foreach (var trait in traits)
            trait.SetDisplay(sw);
    }

    public virtual void SetColliderHit(bool sw) => GetAvatar()?.SetColliderLayer(LayerWhen(sw));

    public void SetColliderEnable(bool sw) => GetAvatar()?.SetColliderEnable(sw);

    public virtual void SetAlphaAnimation(float alpha, float animeTime, bool no2)
    {
        foreach (var trait in traits)
            trait.SetAlphaAnimation(alpha, animeTime, no2);
        if (isLockAlphaAnimation)
            return;
        GetAvatar()?.SetAlphaAnimation(alpha, animeTime, no2);
        foreach (var group in PartGroups)
            group.SetAlphaAnimation(alpha, animeTime, no2);
    }

    public void SetAlphaAnimationLock(bool isLock) => isLockAlphaAnimation = isLock;

    void AvatarResetLookAt() => GetAvatar()?.ResetLookAt();

    /// <summary>Resets the look direction, only in modes in which a unit looks straight ahead.</summary>
    void AvatarResetLookAt(CharaMode mode)
    {
        if (mode is CharaMode.Set or CharaMode.Standby or CharaMode.Dead or CharaMode.RouletteWait or CharaMode.PreViewSet)
            AvatarResetLookAt();
    }

    /// <summary>Shows the effect that tints its unit, or takes away the colour of the last one.</summary>
    void UpdateStatusColor()
    {
        if (GetAvatar() is not { } avatar)
            return;
        var buff = Effects.Colour;
        if (buff < BuffType.Guard)
        {
            if (avatar.CheckColorAnimation())
                SetColor("", Color.White, UncolorTime);
            return;
        }
        var look = QorBuff2.DataOf(buff);
        if (!IsRunning() || avatar.CheckColorAnimation(look.buffColorName))
            return;
        avatar.SetColorPingPong(look.buffColorName, look.buffColorA, look.buffColorB, look.isBuffColor);
        foreach (var group in PartGroups)
            group.SetColorPingPong(look.buffColorName, look.buffColorA, look.buffColorB, look.isBuffColor);
    }

    public void SetModelColor(Color col, float time) => SetColor(BodyColor, col, time);

    public void SetEdgeModelColor(Color col, float time)
    {
        GetAvatar()?.SetEdgeColor(EdgeColor, col, time);
        foreach (var group in PartGroups)
            group.SetEdgeColor(EdgeColor, col, time);
    }

    public void SetEdgeModelColorPingPong(Color cola, Color colb, float time)
    {
        GetAvatar()?.SetEdgeColorPingPong(EdgeColor, cola, colb, time);
        foreach (var group in PartGroups)
            group.SetEdgeColorPingPong(EdgeColor, cola, colb, time);
    }

    /// <summary>No camera sees the layer of the hidden, and nothing strikes it.</summary>
    int LayerWhen(bool shown) => shown ? Object.Layer : (int)Layer.NoneDraw;

    void SetColor(string name, Color col, float time)
    {
        GetAvatar()?.SetColor(name, col, time);
        foreach (var group in PartGroups)
            group.SetColor(name, col, time);
    }
}
