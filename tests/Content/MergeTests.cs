/*
 * Merges written rows into a table that already holds one, and checks the resulting text or the
 * reported mistake. Things builds that table anew for each case, so a merge never meets the rows
 * of another.
 */
using Vantoria.Content.Rows;

namespace Vantoria.Content.Tests;

public class MergeTests
{
    const string Columns = """
        table,column,type,refers,bundle,meaning
        things,*id,int,,P_things,a thing
        things,name,string,,,
        things,"price_lv{0..1}",int,,,
        things,weight,float,,,
        """;

    /// <summary>
    /// Row 7 has no weight, which shows as an empty last cell when the table is written.
    /// </summary>
    static WorldTable Things()
    {
        var table = new TableSet(Schema.Read(Columns, []))["things"];
        var row = table.Add(7, "definitions");
        row["name"] = "Bell";
        row["price_lv0"] = 100;
        row["price_lv1"] = 200;
        return table;
    }

    [Fact]
    public void A_written_row_replaces_the_cells_that_it_sets()
    {
        var table = Things();
        var problems = new List<Problem>();

        // Columns may come in any order. Row 7 sets only price_lv1, to 250; its empty cells leave
        // Bell and 100 as they are. Row 9 is new.
        table.Merge("things.csv", "*id:int,price_lv1:int,weight:float,name:string\n9,5,0.25,\"Rope, \"\"long\"\"\"\n7,250,,\n", problems);

        Assert.Empty(problems);
        string[] lines =
        [
            "*id:int,name:string,price_lv0:int,price_lv1:int,weight:float",
            "7,Bell,100,250,",
            "9,\"Rope, \"\"long\"\"\",,5,0.25",
            "",
        ];
        // Written in the order of the schema and of the ids, with a line break at the end.
        Assert.Equal(string.Join('\n', lines), table.ToCsv());
    }

    [Theory]
    [InlineData("*id:int,colour:int\n", "things.csv, line 1", "colour")]
    [InlineData("*id:int,price_lv0:string\n", "things.csv, line 1", "price_lv0")]
    [InlineData("*id:int,price_lv0:int\n7,1.5\n", "things.csv, line 2", "price_lv0")]
    [InlineData("*id:int,name:string\n1,a\n\n1,b\n", "things.csv, line 4", "id")]
    [InlineData("*id:int,name:string\n1,a,b\n", "things.csv, line 2", "-")]
    public void A_mistake_is_reported_with_its_place(string csv, string file, string field)
    {
        var problems = new List<Problem>();
        Things().Merge("things.csv", csv, problems);

        var problem = Assert.Single(problems);
        Assert.Equal((file, field), (problem.File, problem.Field));
    }
}
