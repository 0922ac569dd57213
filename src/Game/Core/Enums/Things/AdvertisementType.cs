namespace Vantoria.Game.Core.Enums.Things;

/// <summary>Target kind of an advertisement banner (there is no 0). Nothing uses it yet.</summary>
public enum AdvertisementType
{
    WEB = 1,
    SLOT = 2,
    PACKAGE = 3,
    EXTERNALWEB = 4,
}
