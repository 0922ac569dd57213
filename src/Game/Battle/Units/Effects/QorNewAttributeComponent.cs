namespace Vantoria.Game.Battle.Units.Effects;

/// <summary>Gives its unit a light or dark attribute in place of its classic one.</summary>
public class QorNewAttributeComponent : QorCharacterComponentBase
{
    public int newAttributeType;

    public QorNewAttributeComponent() { }

    public QorNewAttributeComponent(int newAttributeType) => this.newAttributeType = newAttributeType;

    public int NewAttributeType { get => newAttributeType; set => newAttributeType = value; }
}
