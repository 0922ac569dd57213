namespace Vantoria.Game.Screens.Older;

/// <summary>The older shop. Its doors lead to training, skill lessons, the sale of items, and tickets.</summary>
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
