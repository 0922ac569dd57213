namespace Vantoria.Game.Core.Enums.Stages;

/// <summary>Bounds of normal areas. Nothing uses it yet.</summary>
public enum AreaCategory
{
    NormalAreaMin = 1,
    NormalAreaMax = 99,
}
