/*
 * Gathers the elements below the skill, orders them by priority and derives the values that depend
 * on them. editorSetup collects them first, because the collision flag and the base setup read the
 * list, and settles the tracer last.
 */
namespace Vantoria.Game.Battle.Skills;

// Values that are calculated once, when the template is made.
public partial class QorSkill2
{
    protected override void editorSetup()
    {
        onceDispFlag = true;
        skillElements = CollectElements();
        // A runCount of 0 means that the element never runs, so it can't make the skill one that
        // hits.
        notifyCollision = Array.Exists(skillElements, element => element.isCollision && element.runCount != 0);
        // Asks the elements, so they have to be there.
        base.editorSetup();
        PrepareTracer();
    }

    protected override void getAssetBundleNames(List<string> abnames)
    {
        base.getAssetBundleNames(abnames);
        foreach (var element in skillElements)
        {
            if (element != null && element.runCount != 0)
                element.GetAssetBundles(abnames);
        }
    }

    QorSkillBaseElement2[] CollectElements()
    {
        List<QorSkillBaseElement2> elements = [];
        foreach (var child in Transform)
        {
            if (child.Object.Get<QorSkillBaseElement2>() == null)
                Log.Warn("解析不能な QorSkillElement クラスがあります！->" + child.Name);
            // Elements that move with another one stand below it, so children of any depth count.
            foreach (var element in child.Object.GetAllBelow<QorSkillBaseElement2>(inactive: true))
            {
                element.SetSkillComponent(this);
                // Goes in before the first element of lower priority, so equals keep the order in
                // which they were found: into 5, 3 a 4 goes at index 1, another 3 at the end.
                var place = elements.FindIndex(other => other.GetPriority() < element.GetPriority());
                elements.Insert(place < 0 ? elements.Count : place, element);
            }
        }
        return [.. elements];
    }

    /// <summary>
    /// Afterwards a tracer exists exactly when linkMode isn't None, whatever the template held
    /// before.
    /// </summary>
    void PrepareTracer()
    {
        myObjectTracer = Object.Get<QorObjectTracer2>();
        if (linkMode != LinkMode.None)
        {
            if (myObjectTracer == null)
                myObjectTracer = Object.Add<QorObjectTracer2>();
        }
        else if (myObjectTracer != null)
        {
            Objects.DestroyNow(myObjectTracer);
            myObjectTracer = null;
        }
    }
}
