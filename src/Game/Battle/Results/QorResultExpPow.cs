namespace Vantoria.Game.Battle.Results;

/// <summary>By how much one kind of experience is raised.</summary>
public class QorResultExpPow
{
    public PrincessDressSubPowType mySubType = PrincessDressSubPowType.NONE;
    public int pow = 1;
}
