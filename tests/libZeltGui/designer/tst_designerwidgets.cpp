// Widgets of the designer that need no document.
#include "designer/data/verddatasourcetree.h"
#include "designer/factories/verdwidgetmapper.h"
#include "designer/highlighters/scripthighlighter.h"
#include "designer/highlighters/verdhtmlhighlighter.h"
#include "designer/highlighters/verdsqleditorhighlighter.h"
#include "designer/items/panels/verdfileselector.h"
#include "designer/items/panels/verditemsourcetypecombo.h"
#include "designer/pickers/qtcolorcombobox.h"
#include "designer/pickers/vecolorcombo.h"
#include "designer/pickers/vecolorpicker.h"
#include "designer/verdbinding.h"
#include "designer/verdbindingdelegate.h"
#include "dialogosprueba.h"
#include "report/data/veradizostringlistdatasource.h"
#include "report/definition/veradizodef.h"
#include "report/definition/veradizosection.h"
#include <QCheckBox>
#include <QColorDialog>
#include <QDataWidgetMapper>
#include <QLineEdit>
#include <QPlainTextEdit>
#include <QPushButton>
#include <QSignalSpy>
#include <QSpinBox>
#include <QStandardItemModel>
#include <QTest>
#include <QTextBlock>

namespace {

// Has two columns and no data behind them. Column 0 has the same text as name and title, column 1
// does not, so the tree has to deal with both kinds.
class OrdersSource : public VERadizoStringListDataSource
{
public:
    // The count doubles as the result: the first call gives 1, which is true.
    bool open() override { return ++openings; }
    int columnCount() const override { return 2; }
    QString columnName(int column) const override { return column ? "price_net" : "amount"; }
    QString columnTitle(int column) const override { return column ? "Price" : "amount"; }

    int openings = 0;
};

}

class tst_DesignerWidgets : public QObject
{
    Q_OBJECT
private slots:
    void highlighting_data();
    void highlighting();
    void tabTypesSpaces();
    void bindingWritesOnlyWhatChanged();
    void mapperWritesOnlyWhatChanged();
    void unavailableSourceTypesAreSkipped();
    void fileSelector();
    void colorComboBox();
    void colorPickers();
    void widgetMapper();
    void dataSourceTree();
};

// colors: the letter below each character stands for its colour.
void tst_DesignerWidgets::highlighting_data()
{
    // A space means no colour. highlighting() picks the highlighter by the first three letters of
    // the row's name, so a new row must start with "sql" or "scr", or it is read as HTML.
    QTest::addColumn<QString>("text");
    QTest::addColumn<QString>("colors");
    // Keywords match in any case but only as whole words: selection begins with select and stays
    // plain, and so does the 1 in x1.
    QTest::newRow("sql keywords")        << "SeLeCt selection count(x1) 3.14"
                                         << "kkkkkk           fffff     nnnn";
    // Quotes run from the first to the last of the line: 'x' and 'y' is one red stretch of 11
    // characters. The keywords inside both stretches get no colour of their own.
    QTest::newRow("sql first to last")   << "'x' and 'y' $P{from} or $D{x}"
                                         << "rrrrrrrrrrr bbbbbbbbbbbbbbbbb";
    // The block comment has to survive the empty line. Inside it the 1 stays grey, while the 10
    // behind // takes the number colour.
    QTest::newRow("sql comments")        << "in /* 1\n\nor */ or // 10"
                                         << "kk gggg\n\nggggg kk gggnn";
    QTest::newRow("script")              << "int Int QString f(\"a\") $X{a} /*/ if"
                                         << "kkk     nnnnnnn f GGG        rrr kk";
    QTest::newRow("html tags")           << "<p a=\"b\" c=de>x &amp; </p>"
                                         << "tt aa vv aa v   ggggg tttt";
    QTest::newRow("html across lines")   << "<!doctype x><!-- a\n\nb --> c"
                                         << "ddddddddddddcccccc\n\nccccc  ";
}

void tst_DesignerWidgets::highlighting()
{
    QFETCH(QString, text);
    QFETCH(QString, colors);
    // A colour that is not listed yields a zero character, which matches no expected letter. A new
    // colour in a highlighter therefore needs an entry here.
    static const QHash<QString, char> letters = {
        {"#000080", 'k'}, {"#0000ff", 'f'}, {"#800080", 'n'}, {"#ff0000", 'r'}, {"#000000", 'b'}, {"#808080", 'g'}, {"#008000", 'G'},
        {"#881280", 't'}, {"#994500", 'a'}, {"#2424aa", 'v'}, {"#c0c0c0", 'd'}, {"#236e25", 'c'},
    };
    QTextDocument document(text);
    const QByteArray language = QByteArray(QTest::currentDataTag()).left(3);
    // The casts give the branches one pointer type, because ?: finds no common type for pointers
    // to two different derived classes.
    QSyntaxHighlighter *highlighter = language == "sql" ? static_cast<QSyntaxHighlighter *>(new VERDSqlEditorHighlighter(&document))
                                    : language == "scr" ? static_cast<QSyntaxHighlighter *>(new ScriptHighlighter(&document))
                                                        : new VERDHtmlHighlighter(&document);
    // Left alone, a new highlighter waits for the event loop. This call fills in the formats at
    // once.
    highlighter->rehighlight();
    QStringList lines;
    for (QTextBlock block = document.begin(); block.isValid(); block = block.next()) {
        // The colours are in the block's layout, not in the document's own formats. Each line
        // starts as spaces and each range is replaced by as many letters as it is long, so the
        // positions stay aligned.
        QString line(block.text().size(), ' ');
        for (QTextLayout::FormatRange const &range : block.layout()->formats())
            line.replace(range.start, range.length, QString(range.length, letters.value(range.format.foreground().color().name())));
        lines << line;
    }
    QCOMPARE(lines.join('\n'), colors);
}

void tst_DesignerWidgets::tabTypesSpaces()
{
    QPlainTextEdit editor("gone");
    ScriptHighlighter::setUpEditor(&editor);
    editor.selectAll();
    // With the text selected, Tab must replace it by four spaces and leave the caret behind them,
    // where the x lands.
    QTest::keyClick(&editor, Qt::Key_Tab);
    QTest::keyClick(&editor, 'x');
    QCOMPARE(editor.toPlainText(), "    x");
}

void tst_DesignerWidgets::bindingWritesOnlyWhatChanged()
{
    QSpinBox spin;
    VERDItemSourceTypeCombo combo;
    QPlainTextEdit edit;
    QtColorComboBox colors;
    // Some start values cannot be shown as they are: the spin box shows 2 for 2.7 and the text
    // editor keeps no \r\n. The first apply() must return false all the same and leave the
    // variables alone.
    double spacing = 2.7;
    auto type = VERadizoItem::FieldDisplayValue;
    QString text = "a\r\nb";
    QColor color(10, 20, 30);
    VERDBinding binding;
    binding.bind(&spin, spacing);
    binding.bind(&combo, type);
    binding.bind(&edit, text);
    binding.bind(&colors, color);
    QCOMPARE(spin.value(), 2);
    QVERIFY(!binding.apply());

    // The value is 2 again, but the field was touched, so this time 2.7 gives way to 2.0.
    spin.stepUp();
    spin.stepDown();
    // Reading with toPlainText() would turn the no-break space into a normal one. The expected
    // text keeps it and loses just the vertical tab.
    edit.setPlainText(QString("1\x0b") + QChar(QChar::Nbsp) + "€\n");
    QVERIFY(binding.apply());
    QCOMPARE(spacing, 2.0);
    QCOMPARE(text, QString("1") + QChar(QChar::Nbsp) + "€\n");
    QCOMPARE(type, VERadizoItem::FieldDisplayValue);
    // What was written becomes the new starting point, so a second call finds no change.
    QVERIFY(!binding.apply());

    combo.setValue(VERadizoItem::Url);
    colors.setCurrentColor(Qt::red, true);
    QVERIFY(binding.apply());
    QCOMPARE(type, VERadizoItem::Url);
    QCOMPARE(color, QColor(Qt::red));
}

void tst_DesignerWidgets::mapperWritesOnlyWhatChanged()
{
    QStandardItemModel model;
    model.appendRow({new QStandardItem("99"), new QStandardItem("old")});
    VERDItemSourceTypeCombo combo;
    QLineEdit edit;
    QDataWidgetMapper mapper;
    mapper.setModel(&model);
    // The mapper does not own its delegate. As its parent it deletes it all the same.
    mapper.setItemDelegate(new VERDBindingDelegate(&mapper));
    mapper.addMapping(&combo, 0);
    mapper.addMapping(&edit, 1);
    mapper.toFirst();
    // Only this field changes. submit() goes through all mapped widgets, so the delegate has to
    // leave the 99 of the untouched combo alone.
    edit.setText("new");
    mapper.submit();
    QCOMPARE(model.item(0, 0)->text(), "99");
    QCOMPARE(model.item(0, 1)->text(), "new");
}

void tst_DesignerWidgets::unavailableSourceTypesAreSkipped()
{
    VERDItemSourceTypeCombo combo;
    combo.setAvailableItems({VERadizoItem::Static, VERadizoItem::Parameter});
    // One key press goes to Parameter, past the types left out. setValue() below still reaches
    // Template, which is not in the list either.
    QTest::keyClick(&combo, Qt::Key_Down);
    QCOMPARE(combo.title(), "Parameter ID");
    combo.setValue(VERadizoItem::Template);
    QCOMPARE(combo.title(), "Template expression");
}

void tst_DesignerWidgets::fileSelector()
{
    QWidget dialog;
    QLineEdit edit("old.txt", &dialog);
    QPushButton button(&dialog);
    VERDFileSelector selector(&dialog, &edit, &button);
    selector.setSelectMode(VERDFileSelector::SaveFile);
    QSignalSpy changes(&selector, &VERDFileSelector::fileNameChanged);
    // The dialog blocks click() until it closes, so its answer is set up beforehand. Closing it
    // without a choice must send no signal.
    AlAbrirDialogo([](QWidget *box) { box->close(); });
    button.click();
    QCOMPARE(changes.size(), 0);
    AlAbrirDialogo([](QWidget *box) {
        box->findChild<QLineEdit *>("fileNameEdit")->setText("new.txt");
        // accept() is protected in QFileDialog and public in QDialog, hence the cast.
        static_cast<QDialog *>(box)->accept();
    });
    button.click();
    QCOMPARE(changes.size(), 1);
    QVERIFY(edit.text().endsWith("/new.txt"));
}

void tst_DesignerWidgets::colorComboBox()
{
    QtColorComboBox combo;
    combo.setStandardColors();
    combo.setColorDialogEnabled(true);
    combo.setCurrentColor(Qt::lightGray, true);
    // Down from Light gray lands on the entry that opens the colour dialog. If that is closed
    // without a choice, the combo goes back to Light gray.
    AlAbrirDialogo([](QWidget *box) { box->close(); });
    QTest::keyClick(&combo, Qt::Key_Down);
    QCOMPARE(combo.currentText(), "Light gray");

    AlAbrirDialogo([](QWidget *dialog) {
        auto *box = qobject_cast<QColorDialog *>(dialog);
        box->setCurrentColor(QColor(10, 20, 30));
        box->accept();
    });
    QTest::keyClick(&combo, Qt::Key_Down);
    QCOMPARE(combo.currentText(), "User color 1");
    QCOMPARE(combo.currentColor(), QColor(10, 20, 30));
    QCOMPARE(combo.itemText(18), "More...");
}

void tst_DesignerWidgets::colorPickers()
{
    VEColorPicker picker;
    picker.colorEdit()->setText("#f00");
    QCOMPARE(picker.color(), QColor(Qt::red));
    // Four digits are no colour, as happens while typing, so the picker keeps the last valid one.
    picker.colorEdit()->setText("#00FF");
    QCOMPARE(picker.color(), QColor(Qt::red));
    picker.setColor(Qt::blue);
    QCOMPARE(picker.colorEdit()->text(), "#0000FF");

    VEColorCombo combo;
    combo.setColor(QString("#123456"));
    // A colour from outside the list is shown at index 0, and one step down reaches red.
    QCOMPARE(combo.currentIndex(), 0);
    QTest::keyClick(&combo, Qt::Key_Down);
    QCOMPARE(combo.colorName(), "#ff0000");
}

void tst_DesignerWidgets::widgetMapper()
{
    QWidget page;
    QLineEdit edit("left over", &page);
    QSpinBox spin(&page);
    QCheckBox box(&page);
    VERDItemSourceTypeCombo derived(&page);
    edit.setObjectName("absent");
    spin.setObjectName("size");
    box.setObjectName("on");
    // Widgets and entries are matched by object name. The texts "12" and "true" come back as a
    // number and a bool. The field without an entry is emptied first, so it returns "" and not
    // "left over". The combo has no name and adds nothing.
    QHash<QString, QVariant> data {{"size", "12"}, {"on", "true"}};
    VERDWidgetMapper mapper;
    mapper.setWidget(&page);
    mapper.setDataContainer(&data);
    mapper.updateWidget();
    spin.stepUp();
    mapper.updateData();
    QCOMPARE(data, (QHash<QString, QVariant> {{"absent", ""}, {"size", 13}, {"on", true}}));
}

void tst_DesignerWidgets::dataSourceTree()
{
    VERadizoDef def;
    auto *source = new OrdersSource;
    source->setID("orders");
    source->setBriefDescription("The orders");
    def.addDataSource(source);
    VERDDataSourceTree tree;
    tree.updateDataSources(&def);
    QTreeWidgetItem *orders = tree.findChildItem(tree.topLevelItem(0), "The orders");
    QCOMPARE(orders->childCount(), 3);
    QCOMPARE(tree.parseItem(orders->child(1), nullptr).objectType, VERadizoItem::Label);
    QTreeWidgetItem *price = tree.findChildItem(orders, "Price (price_net)");
    // A detail without a source needs the full name. Once it reads from orders, the column name
    // alone is enough.
    VERadizoSection *detail = def.addDetail();
    QCOMPARE(tree.parseItem(price, detail).text, "orders.price_net");
    detail->dataSourceId = "orders";
    QCOMPARE(tree.parseItem(price, detail).text, "price_net");

    // A disabled source stays in the tree without columns and is not opened again, so the count
    // remains 1.
    tree.disableDataSources(&def);
    tree.updateDataSources(&def);
    QCOMPARE(source->openings, 1);
    QCOMPARE(tree.topLevelItem(0)->child(0)->childCount(), 0);

    QString column, dataSource;
    tree.parseDataSourceColumn("Field: orders (amount)", column, dataSource);
    QCOMPARE(dataSource + '.' + column, "orders.amount");
}

QTEST_MAIN(tst_DesignerWidgets)
#include "tst_designerwidgets.moc"
