namespace Vantoria.Game.Battle.Hud.Aiming;

/// <summary>A dial with several faces; its unit chooses one before it is pulled.</summary>
public class QorBattleShotMultiRouletteGUI : ShotDial
{
    public MultiRoulettePanel[] RoulettePanels = [];

    /// <summary>The word is kept back until there is a result.</summary>
    public bool resultAnimationFixOnly = true;

    MultiRoulettePanel? currentPanel;

    /// <summary>A face with its fields.</summary>
    public class MultiRoulettePanel
    {
        public SceneObject? RootObj;
        public Sprite? spriteBase;
        public ScaleTween? baseScaleTween;
        public AlphaTween? baseAlphaTween;
        public FieldParts[] fields = [];
    }

    private protected override FieldParts[] Fields => currentPanel?.fields ?? [];

    private protected override (Sprite?, ScaleTween?, AlphaTween?) Face =>
        (currentPanel?.spriteBase, currentPanel?.baseScaleTween, currentPanel?.baseAlphaTween);

    private protected override (float, float) ForcedAngles => (0, 360);

    private protected override bool ShowsCaptionEarly => !resultAnimationFixOnly;

    protected override void StartStep()
    {
        foreach (var panel in RoulettePanels)
            panel.RootObj.Alive()?.SetActive(panel == currentPanel);
        base.StartStep();
    }

    public void SetCurrentPanel(int idx)
    {
        if ((uint)idx >= (uint)RoulettePanels.Length || RoulettePanels[idx] == currentPanel)
            return;
        currentPanel?.RootObj.Alive()?.SetActive(false);
        currentPanel = RoulettePanels[idx];
        currentPanel.RootObj.Alive()?.SetActive(true);
    }

    private protected override void Initialize()
    {
        if (currentPanel == null)
            SetCurrentPanel(0);
        base.Initialize();
    }

    /// <summary>Where fields lie over each other the best one counts, and of equal ones the first.</summary>
    private protected override FieldParts? FieldAt(float angle)
    {
        FieldParts? best = null;
        foreach (var field in Fields)
        {
            if (field.Contains(angle) && (best == null || field.myResult > best.myResult))
                best = field;
        }
        return best;
    }
}
