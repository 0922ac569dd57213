namespace Vantoria.Game.Battle.Units;

/// <summary>Gives a unit one more rule; sits on the unit or on its model's body.</summary>
public partial class QorCharacterComponentBase : Component
{
    /// <summary>Prepared: it sits on a body, which learns its unit once the model is loaded.</summary>
    public bool isUseBodyComponent;

    /// <summary>Further copies of its unit that the player needs for it. Only companions have any.</summary>
    public int takesCopies;

    internal QorBattleController2? userBC;

    QorAvatarBody? userBody;

    /// <summary>Factor on the unit's attack power.</summary>
    public virtual float AttackRate => 1;

    protected override void CreationStep()
    {
        if (isUseBodyComponent)
        {
            userBody = Object.Get<QorAvatarBody>();
            userBody.Alive()?.RegisterCharacterComponent(this);
        }
        else
        {
            userBC = Object.Get<QorBattleController2>();
            userBC.Alive()?.RegisterCharacterComponent(this);
        }
    }

    protected virtual void editorSetup() => isUseBodyComponent = Object.Get<QorAvatarBody>() != null;

    /// <summary>Tells a component on a body its unit.</summary>
    public virtual void SetUp(QorBattleController2 bc)
    {
        if (isUseBodyComponent)
            userBC = bc;
    }

    /// <summary>Takes away the first component of this kind.</summary>
    public virtual void RemoveThisComponent<T>() where T : QorCharacterComponentBase
    {
        T? first;
        if (isUseBodyComponent)
        {
            first = userBody.Alive()?.GetCharacterComponent<T>();
            userBody.Alive()?.UnRegisterCharacterComponent(first);
        }
        else
        {
            first = userBC.Alive()?.GetCharacterComponent<T>();
            userBC.Alive()?.UnRegisterCharacterComponent(first);
        }
        Destroy(first);
    }
}
