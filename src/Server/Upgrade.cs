namespace Vantoria.Server;

/// <summary>What may be cheaper for a time, numbered as in the reply of the map.</summary>
internal enum Upgrade
{
    Thing = 1,
    Skill = 2,
    Member = 3,
    Pet = 4,
}
