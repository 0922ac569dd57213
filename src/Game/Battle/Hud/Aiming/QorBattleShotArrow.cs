/*
 * Picks the arrow's texture each time the component is enabled, from the unit that is shooting
 * then. Both attribute systems are reduced to an index into one texture array, and Show writes the
 * result to the material.
 */
namespace Vantoria.Game.Battle.Hud.Aiming;

/// <summary>Gives the arrow of a shot the colours of the shooter's attribute.</summary>
public class QorBattleShotArrow : Component
{
    const int Light = 5, Dark = 6;

    /// <summary>Textures, indexed by <see cref="AttributeType"/>, then light and dark.</summary>
    public Texture?[] arrowTextures = [];

    public Material? arrowMaterial;

    protected override void EnableStep()
    {
        if (!QorBattleManager.HasAttributes || QorBattleManager.Instance.nowShotPlayer.Alive() is not { } shooter)
        {
            ChangeArrowTexture(AttributeType.None);
        }
        else if (shooter.IsNewAttribute())
        {
            ChangeArrowTextureNew(shooter.GetAtkNewAttribute());
        }
        else
        {
            ChangeArrowTexture(shooter.attributeType);
        }
    }

    void ChangeArrowTexture(AttributeType attr) => Show((int)attr);

    /// <summary>
    /// New attributes don't use their own number as index: two have fixed places, and the others
    /// share entry 0.
    /// </summary>
    void ChangeArrowTextureNew(int newAttr) => Show(newAttr switch
    {
        (int)NewAttributeType.Hikari => Light,
        (int)NewAttributeType.Yami => Dark,
        _ => 0,
    });

    /// <summary>
    /// The cast makes a negative index huge, so -1 becomes 4294967295 and one comparison rejects
    /// both ends. The material then keeps its previous texture.
    /// </summary>
    void Show(int index)
    {
        if (arrowMaterial != null && (uint)index < (uint)arrowTextures.Length)
            arrowMaterial.MainTexture = arrowTextures[index];
    }
}
