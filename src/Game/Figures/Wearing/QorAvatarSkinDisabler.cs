namespace Vantoria.Game.Figures.Wearing;

/// <summary>Hides some renderers of a unit's model. For template authors; no template uses it yet.</summary>
public class QorAvatarSkinDisabler : Component
{
    /// <summary>Places in the model's list of renderers.</summary>
    public int[] disableTargetIndex = [];

    public void DisableRenderer(QorBattleController2? bc)
    {
        if (bc.Alive()?.myAvatar.Alive()?.GetRendererList() is not { } renderers)
            return;
        foreach (var index in disableTargetIndex)
        {
            if (index >= 0 && index < renderers.Count)
                renderers[index].Alive()?.Enabled = false;
        }
    }
}
