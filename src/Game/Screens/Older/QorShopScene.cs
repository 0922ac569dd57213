namespace Vantoria.Game.Screens.Older;

/// <summary>The older shop. Its doors lead to whoever trains companions, teaches skills, buys what the player can spare, or has tickets.</summary>
public class QorShopScene : HallScreen
{
    public Template Hire, Learn, Sell, Ticket;

    protected override int Title => 2015054;

    public void TapMenuButton(SceneObject door)
    {
        switch (door.Name)
        {
            case "ButtonHire":
                Visit(Hire, Run.DrawNPCUpGradeLevel);
                break;
            case "ButtonLearn":
                Visit(Learn, Run.DrawSkillUpGradeLevel);
                break;
            case "ButtonSell":
                Visit(Sell);
                break;
            case "ButtonTicket":
                Visit(Ticket);
                break;
        }
    }
}
