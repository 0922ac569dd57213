namespace Vantoria.Game.Battle.Manager;

// The princess is glad of a victory and angry about a defeat.
public partial class QorBattleManager
{
    static readonly Vector3 gladEffectOffset = new(-5, 0, 0), angryEffectOffset = new(7, 0, 0);

    /// <summary>Effects of the princess's joy and anger.</summary>
    public SceneObject? princessYoroPrefab, princessPunPrefab;

    /// <param name="dispTime">Seconds; 0 for one that stays.</param>
    SceneObject? createPrincessEffectModel(bool win, float dispTime)
    {
        if ((win ? princessYoroPrefab : princessPunPrefab).Alive() is not { } template || princessUnit.Alive() is not { } princess)
            return null;
        var effect = Instantiate(template, battleObjectsNode);
        effect.Transform.Position = princess.Transform.Position + (win ? gladEffectOffset : angryEffectOffset);
        effect.Transform.LocalRotation = Quaternion.Identity;
        effect.Transform.LocalScale = Vector3.One;
        if (dispTime > 0)
            Destroy(effect, dispTime);
        return effect;
    }
}
