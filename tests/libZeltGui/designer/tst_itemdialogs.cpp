// The dialogs of the designer's items and scripts, opened from its window.
#include "designer/expressions/verdfieldtextedit.h"
#include "designer/factories/verdgraphitemdialogfactory.h"
#include "designer/items/panels/verdprintwhenpanel.h"
#include "designer/verdbinding.h"
#include "designer/verdlanguage.h"
#include "disenadorprueba.h"
#include "report/definition/veradizouserfunction.h"
#include "report/files/veradizohttpclient.h"
#include "report/items/tables/veradizocrosstabitem.h"
#include "report/items/veradizoimageitem.h"
#include "report/items/veradizotextitem.h"
#include <QActionGroup>
#include <QComboBox>
#include <QDialogButtonBox>
#include <QLabel>
#include <QListView>
#include <QMenu>
#include <QPlainTextEdit>
#include <QPushButton>
#include <QSignalSpy>
#include <QToolBar>
#include <QTreeWidget>

namespace {

using Use = std::function<void(QWidget *)>;

// Each Designer below loads this head, so the values the tests expect come from here: the columns
// customers.name, customers.city and rates.euro, the variable total, and the two languages behind
// tab_00 and tab_de. The scripts stand in the order b, a, while the scripts test expects the
// dialog to begin with a.
const QString reportHead = R"(
    <options><language>00,de</language></options>
    <datasources>
        <datasource id='customers' type='txt' source='static' columnDelimiter='semicolon' hasColumnHeader='true'>name;city
Ana;Lugo</datasource>
        <datasource id='rates' type='xml' source='static'>&lt;columns>&lt;column>euro&lt;/column>&lt;/columns></datasource>
        <datasource id='off' enabled='false' type='txt' source='static'>1</datasource>
    </datasources>
    <variables><variable id='total' type='num' funcType='sum' scope='report'>1</variable></variables>
    <scripts><script id='b'>2</script><script id='a'>1</script></scripts>)";

template<class T = QWidget>
T *child(QWidget *dialog, QString const &name)
{
    // The search goes through all levels below the given widget. A missing name ends the whole run
    // through qFatal, so callers may use the result without a null check.
    T *found = dialog->findChild<T *>(name);
    if (!found)
        qFatal("%s has no %s", dialog->metaObject()->className(), qPrintable(name));
    return found;
}

// Fills in the dialog. entries: "name=value|name=value"; a name without a value is a button to click.
void enter(QWidget *dialog, QString const &entries)
{
    // Empty parts are skipped, so the entries "" change nothing and the dialog is just opened and
    // closed. A value cannot contain "|", because the text is split there first.
    for (QString const &entry : entries.split('|', Qt::SkipEmptyParts)) {
        QWidget *widget = dialog;
        // A path narrows the search step by step: "tab_de/editor" first finds the page tab_de and
        // then the editor inside it, not the one on tab_00.
        for (QString const &name : entry.section('=', 0, 0).split('/'))
            widget = child(widget, name);
        // The value is everything after the first "=", so it may contain further ones, as in
        // "htmlWidth=a=b", which gives "a=b". "fillChar=" still has its "=" and therefore empties
        // the widget. A name without one has to belong to a button.
        if (entry.contains('='))
            VERDBinding::show(widget, entry.section('=', 1));
        else
            qobject_cast<QAbstractButton *>(widget)->click();
    }
}

// The dialog needs a QDialogButtonBox with the object name "buttonBox" that holds the requested
// button.
void press(QWidget *dialog, QDialogButtonBox::StandardButton button)
{
    child<QDialogButtonBox>(dialog, "buttonBox")->button(button)->click();
}

// Only prepares the answer, so it has to be called before the command or click that opens the
// dialog. The lambda keeps copies of use and button, as it runs after this function has returned.
void answerNext(Use const &use, QDialogButtonBox::StandardButton button = QDialogButtonBox::Ok)
{
    AlAbrirDialogo([use, button](QWidget *dialog) {
        dialog->activateWindow();
        // Window activation can arrive later than the request. Steps that type into
        // dialog->focusWidget() or check hasFocus() depend on the dialog being the active window.
        QTRY_COMPARE(QApplication::activeWindow(), dialog);
        use(dialog);
        // Some uses close the dialog themselves, for instance with Ctrl+Return or with Return in a
        // line edit. Then no button is pressed any more.
        if (dialog->isVisible())
            press(dialog, button);
    });
}

// The entries are captured by value, since the returned function outlives the argument, which is
// often a temporary string.
Use entering(QString const &entries)
{
    return [entries](QWidget *dialog) { enter(dialog, entries); };
}

// The designer with a report that contains one item.
class Designer : public Disenador
{
public:
    explicit Designer(QString element)
    {
        // The position is the first blank, slash or ">", which is the end of the tag name.
        // "<label/>" becomes "<label id='x' posX='1' ... />", and the attributes of a longer
        // element follow the inserted ones. The element is passed by value because it is changed
        // here.
        element.insert(element.indexOf(QRegExp("[ />]")), " id='x' posX='1' posY='2' width='30' height='10' ");
        AbreCon(element, reportHead);
        // The commands the tests send, such as EditItem, name no item, so the item is selected
        // beforehand.
        item()->setSelected(true);
    }
    // The report holds a single item in its detail section, so the first one is the item under
    // test.
    VERadizoItem *item() const { return Detalle()->itemsBottomToTop().first(); }
    QString saved() const { return activeDocument()->saveToString(); }
    // Opens the item's dialog, and checks that its changes can be undone and redone.
    void edit(Use const &use, QDialogButtonBox::StandardButton button = QDialogButtonBox::Ok)
    {
        // The saved text of the report serves as the measure of a change: it is taken before and
        // after the dialog, and again after undo and redo.
        const QString before = saved();
        answerNext(use, button);
        Manda(Orden::EditItem);
        const QString after = saved();
        // A cancelled dialog, or one that ends with the old values, leaves nothing to undo here.
        // An Undo sent anyway could take back an earlier edit of the same test.
        if (after == before)
            return;
        Manda(Orden::Undo);
        // Comparing lists of lines makes a failure name the first line that differs instead of
        // printing two whole reports.
        QCOMPARE(saved().split('\n'), before.split('\n'));
        // The redo also leaves the report in its edited state, which the calling test goes on to
        // check.
        Manda(Orden::Redo);
        QCOMPARE(saved().split('\n'), after.split('\n'));
    }
    QString write(QString const &name, QByteArray const &content) const
    {
        // The file is closed when this object goes out of scope, so the content is completely
        // written before the caller hands the returned path to a dialog.
        QFile file(Senda(name));
        file.open(QIODevice::WriteOnly);
        file.write(content);
        return file.fileName();
    }
};

// Offers both ways of extending the designer: a page added to an existing dialog and a dialog that
// replaces the whole one. Neither method copies values to or from the item. The object names
// "unit" and "classID" equal the item's parameter and attribute, and the factories test expects
// the values to arrive without further code.
class Factory : public VERDGraphItemDialogFactory
{
public:
    QWidget *createWidget(VERadizoItem *, WidgetType type, QWidget *parent) override
    {
        // One page is supplied; for the other widget types the null result means that there is
        // none.
        if (type != OptionTab1)
            return nullptr;
        auto *page = new QWidget(parent);
        (new QLineEdit(page))->setObjectName("unit");
        addWidget(page);
        return page;
    }
    QDialog *createDialog(VERadizoItem *, QWidget *parent) override
    {
        auto *dialog = new QDialog(parent);
        (new QLineEdit(dialog))->setObjectName("classID");
        auto *buttons = new QDialogButtonBox(QDialogButtonBox::Ok, dialog);
        // press() finds the buttons by this name. The box has just an Ok button, so this dialog
        // cannot be answered with Cancel or Apply.
        buttons->setObjectName("buttonBox");
        connect(buttons, &QDialogButtonBox::accepted, dialog, &QDialog::accept);
        return dialog;
    }
};

}

// Qt Test runs the private slots as tests, and a slot ending in _data supplies the rows for the
// slot with the same name before it. The tests share no members: each creates the designer or
// language object it works on, so they do not depend on their order.
class tst_ItemDialogs : public QObject
{
    Q_OBJECT
private slots:
    void okChangesNothing_data();
    void okChangesNothing();
    void entriesReachTheFile_data();
    void entriesReachTheFile();
    void aFieldOfAColumnCalculatesNothing();
    void labelFitsItsNewText();
    void keywordsAreCompleted();
    void ctrlTabTurnsThePages();
    void expressionBuilder();
    void functionOfTheTool();
    void factories();
    void pictureSurvivesAFailedLoad();
    void previewShowsWhatWillPrint();
    void barcodeApplyStaysOnCancel();
    void richTextAndItsSource();
    void editedTextKeepsTheItemsFont();
    void formatOfWhatIsTypedNext();
    void textFromFileAndUrl();
    void crossTableCells();
    void scripts();
    void zones();
    void languageMenu();
};

// Each row is an element that must pass through its dialog unchanged. Negative, fractional and
// large values, such as roundY='-3', letterSpacing='1.5' or numChars='20000', would come back
// altered from a widget that clamps or rounds what it shows.
void tst_ItemDialogs::okChangesNothing_data()
{
    QTest::addColumn<QString>("element");
    // The text contains a carriage return with a line feed and a no-break space. QTextDocument's
    // plain text turns the latter into an ordinary blank, so a value simply read back from an
    // editor would differ.
    QTest::newRow("label") << "<label alignment='8' letterSpacing='1.5' rotation='-90' zoneID='120' funcID='own' bgMode='fb' "
                              "backcolor='#123456' fillchar='*' printWhen='a&#10;b'>one&#13;&#10;two&#160;three, wider than its frame</label>";
    // The translation is in French, but the report lists only 00 and de. Writing back just the
    // languages of the report would lose "Facture".
    QTest::newRow("translated label") << "<label tr='1' cf='1'><tr lang='fr'>Facture</tr><cf>color: red</cf></label>";
    QTest::newRow("field") << "<field ftype='sys' type='num' formatting='true' precision='15' numwidth='-10' format='e' "
                              "numChars='20000' alignment='136' arg='%1 €'>pageno</field>";
    QTest::newRow("field of another type") << "<field type='img'>name</field>";
    QTest::newRow("line") << "<line fromX='1' fromY='1' toX='50' toY='1' autoHeight='true' fitTo='pfooter' dynLineWidth='$P{w}'/>";
    QTest::newRow("rectangle") << "<rectangle roundX='100' roundY='-3' fitTo='zone' dynFillColor='$P{c}'/>";
    QTest::newRow("ellipse") << "<ellipse pinToRight='true'/>";
    QTest::newRow("drawing") << "<image format='2' aspectRatio='expand' alignment='8' htmlWidth='50%'>&lt;svg width='2' height='2'/></image>";
    QTest::newRow("picture by record") << "<image resource='filefromds' autoHeight='true' format='1'>photo</image>";
    QTest::newRow("barcode") << "<barcode barcodeType='5' heightRatio='200' whiteSpace='300' borderType='7' borderWidth='20' "
                                "rotation='-90' foreColor='#102030' cols='120' code='1'/>";
    // The upper-case tag and the no-break space would not survive a trip through
    // QTextDocument::toHtml, so untouched markup has to be kept as it was read.
    QTest::newRow("text") << "<text autoHeight='true' sizeFix='true' markdown='true'>&lt;B>a&#160;b&lt;/B></text>";
    QTest::newRow("empty text") << "<text/>";
    QTest::newRow("template") << "<text resource='tpl' template='true' plain='true'>$P{n}</text>";
    QTest::newRow("graph") << "<graph classID='c'>&lt;b>bars&lt;/b></graph>";
    // The list 5,3,3 is neither sorted nor free of duplicates and has to stay that way.
    QTest::newRow("table") << "<table model='m' cellSpacing='2.7' hiddenRows='5,3,3'/>";
    // The table refers to the data source "off", which reportHead disables. The reference must
    // survive the dialog all the same.
    QTest::newRow("cross table") << "<crosstab datasource='off' colWidth='150.125' rowHeight='-1' ptAgg='9' hiddenColumns='a, b' "
                                    "dataColumnWidth='120'><cell ct='0' dt='4' alignment='8' fontSize='100' fontWeight='light' "
                                    "rotation='22.125' formatting='1' fieldWidth='-8'><border pos='0' lineWidth='12.125'/></cell></crosstab>";
}

void tst_ItemDialogs::okChangesNothing()
{
    QFETCH(QString, element);
    Designer designer(element);
    const QString before = designer.saved();
    designer.edit([](QWidget *dialog) {
        // Shows every page and gives the focus to each widget on it. This sets off the handlers
        // for page changes and for gaining and losing focus, none of which may alter a value.
        for (QTabWidget *tabs : dialog->findChildren<QTabWidget *>()) {
            for (int page = 0; page < tabs->count(); ++page) {
                tabs->setCurrentIndex(page);
                for (QWidget *widget : tabs->currentWidget()->findChildren<QWidget *>())
                    widget->setFocus();
            }
        }
    });
    // Ok marks the document as modified even when the saved text is the same. The scripts dialog
    // differs: there an Ok without changes leaves the mark unset.
    QVERIFY(designer.activeDocument()->isModified());
    QCOMPARE(designer.saved(), before);
}

void tst_ItemDialogs::entriesReachTheFile_data()
{
    QTest::addColumn<QString>("element");
    QTest::addColumn<QString>("entries");
    // Parts of the saved report, separated by "|". A part that begins with "!" must be missing.
    QTest::addColumn<QString>("expected");
    const auto row = [](char const *name, QString const &element, QString const &entries, QString const &expected) {
        QTest::newRow(name) << element << entries << expected;
    };
    // The character 0x01 typed after the "a" is not allowed in XML 1.0, and the file is expected
    // to hold just printWhen='a'. The label row does the same with a vertical tab inside
    // "Rechnung".
    row("print when", "<ellipse/>",
        "itemID=y|zoneID=3|functionID=f|printWhen=a\x01|htmlOptions=h|dynX=1|dynY=2|dynWidth=3|dynHeight=4|dynOffset|dynFillColor=c|"
        "dynLineColor=l|dynLineWidth=w",
        "id='y'|zoneID='3'|funcID='f'|printWhen='a'|htmlOptions='h'|dynPosX='1' dynPosY='2' dynWidth='3' dynHeight='4' dynOffset='true'|"
        "dynFillColor='c'|dynLineColor='l'|dynLineWidth='w'");
    // The alignment is a sum of Qt flags: the existing 8 (justify) stays and the chosen vertical
    // entry adds 64 (bottom), which gives 72. The part "letterSpacing='2" has no closing quote, so
    // it matches 2 as well as 2.0.
    row("label", "<label alignment='8' fillchar='*'>a</label>",
        "tab_de/editor=Rech\x0bnung|cbWordWrap|comboBGMode=1|comboBackColor=#010203|cbPinLeft|spRotation=90|spSpacing=2|comboVAlign=2|"
        "fillChar=|btnCondFormat=color: red",
        "<tr>a</tr>|<tr lang='de'>Rechnung</tr>|wordbreak|bgMode='fb' backcolor='#010203'|pinToLeft|!pinToRight|rotation='90'|"
        "letterSpacing='2|alignment='72'|!fillchar|<cf>color: red</cf>");
    // The emptied formatChar does not clear the format: the 'e' of the element is still expected.
    // In the number cell row below, where no format was given, an empty code ends up as 'f'.
    row("field", "<field format='e' fillchar='*'>name</field>",
        "tab_00/editor=total|comboSourceType=8|comboDataType=1|cbFormating|cbLocalize|spFieldWidth=7|formatChar=|fillChar=€|argText=%1 m|"
        "leDescription=d|cbHideRepeated|spCharLength=9",
        ">total<|ftype='var'|type='num'|formatting|localized|!blankifzero|numwidth='7' format='e' precision='0'|fillchar='*'|arg='%1 m'|"
        "description='d'|hideRepeated|numChars='9'");
    row("fill character typed after the blank", "<field/>", "fillChar= *", "fillchar='*'");
    row("rectangle", "<rectangle/>", "spRoundX=5|spRoundY=6|cbAutoHeight|optExpandToZone|cbPinToRight",
        "roundX='5' roundY='6'|fitTo='zone'|autoHeight|pinToRight");
    // Nothing is entered here. An element with autoHeight but without fitTo is saved with the
    // value 'section'.
    row("shape without a choice", "<ellipse autoHeight='true'/>", "", "fitTo='section'");
    // Right (2) and vertically centred (128) add up to the alignment 130.
    row("image", "<image/>", "comboSourceType=4|resource=logo|comboFormat=1|comboHAlign=2|comboVAlign=1|wHtmlWidth=9|rbExpandAspect|rbSmoothTran",
        "resource='param'|>logo<|format='1'|alignment='130'|htmlWidth='9'|aspectRatio='expand'|autoHeight|transformMode='smooth'");
    // The list of barcode types starts at 1, so entry 0 is saved as barcodeType='1'. The colour
    // name red is written as #ff0000, and the click on cbShowText switches the text off.
    row("barcode", "<barcode/>",
        "comboSourceType=1|wColumn=name|comboBarcodeType=0|staticCode=12|heightb=1|spnWhitespace=2|btype=2|bwidth=3|comboForeColor=red|"
        "cbShowText|sbMode=4|sbSecure=5|sbColumns=6|sbVers=7|primaryMessage=p",
        ">name<|barcodeType='1' code='12' heightRatio='1' whiteSpace='2' borderType='2' borderWidth='3' foreColor='#ff0000'|"
        "cols='6' vers='7' secure='5' primary='p' mode='4' showText='false'");
    // Choosing cbAutoHeight takes away sizeFix, which the element had at first.
    row("text", "<text sizeFix='true'>a</text>", "cbAutoHeight|cbBreakToPage|cbTemplate|cbDefault|cbDefaultFont",
        "autoHeight|!sizeFix|canBreak|template='true'|defPosAndSize|useFont='false'|>a</text>");
    row("graph", "<graph/>", "classID=pie|graphDef=<b>1</b>", "classID='pie'|>&lt;b&gt;1&lt;/b&gt;<");
    // The lists of hidden rows and columns are cleaned on entry: "1,,3" loses its empty part and
    // becomes 1,3, while the "a" in "a,4" is no number and becomes 0.
    row("table", "<table/>", "wModelID=m|wTableViewID=v|wCellSpacing=4|wShowVHeader|wHiddenRows=1,,3|wHiddenColumns=a,4|wElidedMode",
        "model='m' tableView='v'|cellSpacing='4'|elidedMode='1'|showHeaderH='1' showHeaderV='0' hiddenRows='1,3' hiddenCols='0,4'");
    // No data source is entered, yet the first one of the report, customers, is written. Entry 4
    // of comboDT is saved as dt='5', and the alignment 132 is 4 (centred) plus 128 (vertically
    // centred).
    row("cross table", "<crosstab/>",
        "spColWidths=8|spTotalRowHeight=9|cbShowRowHeader|cbPivotTable|comboAggregate=5|lineEditPTRow=r|lineEditPTColumn=c|lineEditPTValue=v|"
        "comboDT=4|comboAlignH=2",
        "datasource='customers' |colWidth='8'|totalRowHeight='9'|showColHeader='1' showRowHeader='0'|ptAgg='5'|"
        "ptRow='r' ptColumn='c' ptValue='v'|ct='0' dt='5' alignment='132'");
    row("number cell", "<crosstab/>", "comboDT=1|cbNumIsFormatted|lineEditFormatCode=|lineEditFillChar=0|spPrec=3|spFieldWidth=8|cbLocalized",
        "formatting='1' fieldWidth='8' format='f' precision='3' fillChar='0' localized='1'");
}

void tst_ItemDialogs::entriesReachTheFile()
{
    QFETCH(QString, element);
    QFETCH(QString, entries);
    QFETCH(QString, expected);
    Designer designer(element);
    const QString before = designer.saved();
    // The same entries are first cancelled. This shows that the dialog does not write to the item
    // while it is being filled in, and that a cancelled dialog leaves the document unmodified.
    designer.edit(entering(entries), QDialogButtonBox::Cancel);
    QCOMPARE(designer.saved(), before);
    QVERIFY(!designer.activeDocument()->isModified());

    designer.edit(entering(entries));
    // Cutting off the part before the items keeps the head of the report from satisfying an
    // expected piece by chance. Single quotes let the rows be written without escapes.
    const QString saved = designer.saved().section("<items>", 1).replace('"', '\'');
    // "!pinToRight" passes when "pinToRight" does not occur. On failure the message shows the
    // piece followed by up to 900 characters of the saved items.
    for (QString const &piece : expected.split('|'))
        QVERIFY2(piece.startsWith('!') ? !saved.contains(piece.mid(1)) : saved.contains(piece), qPrintable(piece + saved.left(900)));
}

void tst_ItemDialogs::aFieldOfAColumnCalculatesNothing()
{
    const Avisos told;
    Designer designer("<field/>");
    // With the script source the whole calculation is accepted without a message. The next edit
    // starts from this result and only changes the source.
    designer.edit(entering("tab_00/editor=$D{price} / 2|comboSourceType=10"));
    QCOMPARE(told.Textos(), QString());
    designer.edit(entering("comboSourceType=1"));
    // The source chosen last takes a single column, so the "/ 2" cannot be kept, and the user is
    // told so.
    QCOMPARE(told.Textos(), QString("Of \"$D{price} / 2\" only $D{price} is taken.\nTo calculate, give the field the source \"Script expression\"."));
}

void tst_ItemDialogs::labelFitsItsNewText()
{
    Designer designer("<label>replaced</label>");
    const QSizeF before = designer.item()->currentSize();
    designer.edit([](QWidget *dialog) {
        // The keys go to whichever widget has the focus when the dialog opens. That must be the
        // text editor with its content selected, as the typed text has to replace the old one.
        QTest::keyClicks(dialog->focusWidget(), "a text that needs more room");
        QTest::keyClick(dialog->focusWidget(), Qt::Key_Return, Qt::ControlModifier);
        // Ctrl+Return has to accept the dialog by itself; answerNext then finds it closed and
        // presses nothing.
        QVERIFY(!dialog->isVisible());
    });
    QCOMPARE(designer.item()->text(), "a text that needs more room");
    QVERIFY(designer.item()->currentSize().width() > before.width());
}

void tst_ItemDialogs::keywordsAreCompleted()
{
    Designer designer("<field ftype='par'/>");
    designer.edit([](QWidget *dialog) {
        QTest::keyClick(child(dialog, "comboSourceType"), Qt::Key_Down);       // selects the variables
        auto *editor = child<VERDFieldTextEdit>(child(dialog, "tab_00"), "editor");
        editor->setFocus();
        // "To" has to find "total", so upper and lower case do not matter for the completion.
        QTest::keyClicks(editor, "To");
        QAbstractItemView *popup = editor->completer()->popup();
        QVERIFY(popup->isVisible());
        // Return belongs to the open popup and accepts the proposal. If it reached the dialog as
        // well, it would close it, which the next line rules out.
        QTest::keyClick(popup, Qt::Key_Return);
        QVERIFY(dialog->isVisible());
        // Leaves "tota", an incomplete word, for which the popup has to come back.
        QTest::keyClick(editor, Qt::Key_Backspace);
        QVERIFY(popup->isVisible());
        QTest::keyClicks(popup, "l");                   // a complete word: an open popup would take the next click
        QVERIFY(!popup->isVisible());
    });
    QCOMPARE(designer.item()->text(), "total");

    Designer columns("<field ftype='exp'/>");
    columns.edit([](QWidget *dialog) {
        auto *editor = child<VERDFieldTextEdit>(child(dialog, "tab_00"), "editor");
        QTest::keyClicks(editor, "$D{customers.c");
        QTest::keyClick(editor->completer()->popup(), Qt::Key_Return);
    });
    // The completion replaces only the started column name and does not add the closing brace.
    QCOMPARE(columns.item()->text(), "$D{customers.city");
}

void tst_ItemDialogs::ctrlTabTurnsThePages()
{
    Designer designer("<crosstab/>");
    designer.edit([](QWidget *dialog) {
        // The keys are sent to a check box on the first page, so the shortcut has to work from a
        // widget inside the page and not just from the tab bar.
        QTest::keyClick(child(dialog, "cbShowColHeader"), Qt::Key_Tab, Qt::ControlModifier);
        QCOMPARE(child<QTabWidget>(dialog, "tabWidget")->currentIndex(), 1);
    });
}

void tst_ItemDialogs::expressionBuilder()
{
    Designer designer("<field>old</field>");
    designer.addParameter("year", 2024);
    designer.edit([](QWidget *dialog) {
        // The builder is a second dialog opened from the first. Its answer has to be prepared
        // before btnBuildExpr is clicked, and the same holds for the other nested dialogs below.
        answerNext([](QWidget *builder) {
            QVERIFY(!child(builder, "btnAddVar")->isEnabled() && !child(builder, "btnAnd")->isEnabled());
            enter(builder, "comboDataSource=1|btnAddColumn");
            QCOMPARE(child<QPlainTextEdit>(builder, "editor")->toPlainText(), "rates.euro");
            enter(builder, "comboDataSource=0|btnAddDSFunc|comboColumn=1|btnAddColumn");
            QTest::keyClick(child(builder, "editor"), Qt::Key_Tab);
            QCOMPARE(child<QPlainTextEdit>(builder, "editor")->toPlainText(), "customers.city");
            enter(builder, "btnReset|comboSt=10|btnAddDataFunc|btnAnd|btnAddPar|btnLessEq");
            auto *tree = child<QTreeWidget>(builder, "treeWidget");
            emit tree->itemDoubleClicked(tree->topLevelItem(0)->child(0), 0);
            emit tree->itemDoubleClicked(tree->topLevelItem(1)->child(0), 0);
        });
        enter(dialog, "tab_00/btnBuildExpr");
        answerNext(entering("btnAddColumn"));
        enter(dialog, "btnEditPrintWhen");
        // This second visit to the print condition is cancelled, so the column chosen in the first
        // visit must remain. The check of printWhen after the edit relies on it.
        answerNext(entering("btnAddVar"), QDialogButtonBox::Cancel);
        enter(dialog, "btnEditPrintWhen");
        answerNext(entering("codeEdit=color: red"));
        enter(dialog, "btnCondFormat");
    });
    // The expression is made of the pieces added in turn: the column with its function, " & ", the
    // parameter year, " <= " and the variable total.
    QCOMPARE(designer.item()->text(), "$D{customers.city.MID(n,m)} & $P{year} <= $V{total}");
    QCOMPARE(designer.item()->itemData()->sourceType, VERadizoItem::Expression);
    QCOMPARE(designer.item()->itemData()->printWhen, "$D{customers.name}");
    QVERIFY(designer.saved().contains("<cf>color: red</cf>"));

    Designer barcode("<barcode resource='tpl' template='true'>FAC</barcode>");
    barcode.addParameter("year", 2024);
    // Opens the barcode's dialog, lets the builder replace the content and returns the item's
    // resulting text. The calls work on one designer, so each starts from the previous result.
    const auto build = [&barcode](QString const &entries) {
        barcode.edit([entries](QWidget *dialog) {
            answerNext(entering(entries));
            enter(dialog, "btnExp");
        });
        return barcode.item()->text();
    };
    QCOMPARE(build("btnAddColumn"), "$D{customers.name}");
    // An expression that consists of one parameter alone is stored as its plain name with the
    // source type Parameter, not as $P{year}.
    QCOMPARE(build("comboSt=4|btnAddPar"), "year");
    QCOMPARE(barcode.item()->itemData()->sourceType, VERadizoItem::Parameter);
}

void tst_ItemDialogs::functionOfTheTool()
{
    // Declared before the designer, which receives its address, so that it is destroyed after the
    // designer.
    struct : VERadizoUserFunction {
        void updateValue(VERadizoItem *, VERadizoOutput *, VERadizoEvaluator *) override { }
    } function;
    function.setUserAccess(VERadizoUserFunction::Hidden);
    Designer designer("<field typeId='1001' funcID='own'/>");
    designer.addUserFunction("tool", &function);
    // The number 1001 links this tool to the field through its typeId, and the last argument names
    // the tool's function.
    designer.addCustomToolAction(1001, new QAction(&designer), nullptr, nullptr, "tool");
    designer.edit([](QWidget *dialog) { QVERIFY(child(dialog, "functionID")->isHidden()); }, QDialogButtonBox::Cancel);
    QCOMPARE(designer.item()->itemData()->funcID, "own");
    // Ok without any entry replaces the field's own function with that of the tool, while the
    // Cancel before it leaves "own" in place. The control is hidden, so the user does not see this
    // value.
    designer.edit(entering(""));
    QCOMPARE(designer.item()->itemData()->funcID, "tool");
}

void tst_ItemDialogs::factories()
{
    // Both designers hold a pointer to the factory, so it is declared outside the inner block and
    // outlives them.
    Factory factory;
    {
        Designer designer("<field hasParameters='true'><par id='unit' type='QString'>k</par>name</field>");
        designer.setFieldItemDialogWidgetFactory(&factory);
        // Only "g" is typed. The result "kg" shows that the page was first filled with the
        // parameter's old value.
        designer.edit([](QWidget *dialog) { QTest::keyClicks(child(dialog, "unit"), "g"); });
        QCOMPARE(designer.item()->parameter("unit").toString(), "kg");
    }
    Designer designer("<graph/>");
    designer.setGraphItemDialogFactory(&factory);
    designer.edit(entering("classID=pie"));
    QVERIFY(designer.saved().contains("classID=\"pie\""));
    QVERIFY(designer.activeDocument()->isModified());
}

void tst_ItemDialogs::pictureSurvivesAFailedLoad()
{
    Designer designer("<image/>");
    const auto image = [&designer] { return static_cast<VERadizoImageItem *>(designer.item())->imageData(); };
    QImage(300, 20, QImage::Format_RGB32).save(designer.Senda("logo.png"));
    designer.edit(entering("resource=" + designer.Senda("logo.png")));
    QCOMPARE(image()->pixmap.size(), QSize(300, 20));
    const Avisos messages;
    const QString damaged = "resource=" + designer.write("damaged.png", "no picture") + "|btnPreview";
    // Two previews of the damaged file, one per format, give two messages, and the Ok at the end
    // adds none. The picture loaded earlier has to survive.
    designer.edit(entering(damaged + "|comboFormat=2|btnPreview|comboFormat=0"));
    QCOMPARE(image()->pixmap.size(), QSize(300, 20));
    QCOMPARE(messages.Textos().count("damaged.png"), 2);
    designer.edit(entering("comboFormat=2"));           // the format stays, as no drawing was loaded that could replace the picture
    QVERIFY(designer.saved().contains("format=\"0\""));

    // A valid drawing is loaded before the damaged file is tried, so the drawing is what the
    // report must contain afterwards.
    designer.edit(entering("comboFormat=2|resource=" + designer.write("a.svg", "<svg width='2' height='2'/>") + "|btnPreview|" + damaged));
    QVERIFY(designer.saved().contains("&lt;svg width="));
}

void tst_ItemDialogs::previewShowsWhatWillPrint()
{
    Designer designer("<image/>");
    VERadizoImageItem const &item = *static_cast<VERadizoImageItem *>(designer.item());
    QImage(30, 20, QImage::Format_RGB32).save(designer.Senda("logo.png"));
    QFile logo(designer.Senda("logo.png"));
    QVERIFY(logo.open(QIODevice::ReadOnly));
    // The text file holds the same picture in Base64. With the source and format chosen below, the
    // raw PNG is refused with one message and the encoded one is shown.
    const QString encoded = designer.write("logo.txt", logo.readAll().toBase64());
    const Avisos messages;
    designer.edit(entering("comboSourceType=2|comboFormat=1|resource=" + designer.Senda("logo.png") + "|btnPreview"));
    QCOMPARE(messages.Textos().count("logo.png"), 1);
    designer.edit(entering("resource=" + encoded + "|btnPreview"));
    QCOMPARE(item.imageData()->pixmap.size(), QSize(30, 20));

    // A URL to a local file takes the way of a download without needing a network.
    const QString drawing = QUrl::fromLocalFile(designer.write("a.svg", "<svg width='2' height='2'/>")).toString();
    designer.edit([&](QWidget *dialog) {
        // The spy has to exist before the preview starts the download, otherwise an early finished
        // signal would be missed. For the same reason the wait below is skipped when the signal
        // has already come.
        QSignalSpy downloads(dialog->findChild<VERadizoHttpClient *>(), &VERadizoHttpClient::finished);
        enter(dialog, "comboSourceType=5|comboFormat=2|resource=" + drawing + "|btnPreview");
        QVERIFY(!downloads.isEmpty() || downloads.wait());
    });
    QCOMPARE(item.imageData()->svgData, "<svg width='2' height='2'/>");
    QVERIFY(!messages.Textos().contains("a.svg"));
}

void tst_ItemDialogs::barcodeApplyStaysOnCancel()
{
    Designer designer("<barcode barcodeType='20' code='old'/>");
    designer.edit([](QWidget *dialog) {
        enter(dialog, "staticCode=applied");
        // Apply writes to the item at once, so the Cancel that follows drops only what was entered
        // after it.
        press(dialog, QDialogButtonBox::Apply);
        enter(dialog, "staticCode=dropped");
    }, QDialogButtonBox::Cancel);
    QCOMPARE(designer.item()->itemData()->value().toString(), "applied");

    designer.edit([](QWidget *dialog) {
        enter(dialog, "staticCode=tried");
        press(dialog, QDialogButtonBox::Apply);
        // Returns to the value from before the dialog. The report then ends as it began, and
        // edit() has no change to undo.
        enter(dialog, "staticCode=applied");
    });
    QCOMPARE(designer.item()->itemData()->value().toString(), "applied");
}

void tst_ItemDialogs::richTextAndItsSource()
{
    Designer designer("<text>word</text>");
    const auto text = [&designer] { return static_cast<VERadizoTextItem *>(designer.item())->textData(); };
    designer.edit(entering("tbBold|tbRight"));
    QVERIFY(text()->html.contains("align=\"right\"") && text()->html.contains("font-weight:600;\">word"));

    designer.edit([](QWidget *dialog) {
        child<QTabWidget>(dialog, "tab")->setCurrentIndex(1);
        enter(dialog, "htmlEdit=<I>typed</I>");
        child<QTabWidget>(dialog, "tab")->setCurrentIndex(0);
        QCOMPARE(child<QTextEdit>(dialog, "textEdit")->toPlainText(), "typed");
    });
    // The markup is kept literally, even though the page with the formatted text was shown in
    // between. Only a change made on that page, like the Ctrl+B below, replaces it with the HTML
    // that Qt generates.
    QCOMPARE(text()->html, "<I>typed</I>");

    designer.edit([](QWidget *dialog) {
        child(dialog, "textEdit")->setFocus();
        QTest::keyClick(child(dialog, "textEdit"), Qt::Key_B, Qt::ControlModifier);
    });
    QVERIFY(text()->html.contains("font-weight:600"));

    designer.edit([](QWidget *dialog) {
        auto *sizes = child<QComboBox>(dialog, "comboSize");
        child<QTextEdit>(dialog, "textEdit")->selectAll();
        sizes->setFocus();
        sizes->lineEdit()->selectAll();
        // The size is typed with a decimal comma and has to arrive as 16.5 points. Return must
        // apply it and give the focus back to the text instead of closing the dialog.
        QTest::keyClicks(sizes, "16,5");
        QTest::keyClick(sizes, Qt::Key_Return);
        QVERIFY(dialog->isVisible() && child(dialog, "textEdit")->hasFocus());
    });
    QVERIFY(text()->html.contains("font-size:16.5pt"));
    designer.edit([](QWidget *dialog) { QCOMPARE(child<QComboBox>(dialog, "comboSize")->currentText(), "16.5"); });

    designer.edit(entering("comboSourceType=1|resource=col0"));
    // The item was switched to a column as its source; going back to the first source has to bring
    // the earlier text back.
    designer.edit([](QWidget *dialog) {
        enter(dialog, "comboSourceType=0");
        QCOMPARE(child<QTextEdit>(dialog, "textEdit")->toPlainText(), "typed");
    });
    QVERIFY(text()->html.contains("typed"));

    designer.edit(entering("htmlEdit=<I>typed</I>|cbPlain"));
    // As plain text the tags are no longer markup but part of what is printed.
    QCOMPARE(text()->document->toPlainText(), "<I>typed</I>");
}

void tst_ItemDialogs::editedTextKeepsTheItemsFont()
{
    Designer designer("<text useFont='true' fontName='Courier' fontSize='20'>word</text>");
    designer.edit([](QWidget *dialog) {
        QCOMPARE(child<QComboBox>(dialog, "comboSize")->currentText(), "20");
        QTest::keyClicks(child(dialog, "textEdit"), "a ");
    });
    const auto text = [&designer] { return static_cast<VERadizoTextItem *>(designer.item())->textData(); };
    // The character format contains only what was set explicitly. resolve() fills in the rest from
    // the document's default font, so the result is the font in effect.
    const auto font = [&] { return QTextCursor(text()->document).charFormat().font().resolve(text()->document->defaultFont()); };
    QCOMPARE(text()->document->toPlainText(), "a word");
    QCOMPARE(font().family(), "Courier");

    auto *sizes = designer.toolBar(VERDBaseWindow::ToolBar::TextProps)->findChildren<QComboBox *>().last();
    sizes->setCurrentText("14");
    // Setting the text from code does not emit textActivated, which QComboBox reserves for a
    // choice by the user, so the signal is sent by hand.
    emit sizes->textActivated("14");
    QCOMPARE(font().pointSize(), 14);
}

void tst_ItemDialogs::formatOfWhatIsTypedNext()
{
    Designer designer("<text/>");
    designer.edit([](QWidget *dialog) {
        auto *edit = child<QTextEdit>(dialog, "textEdit");
        // charFormat() describes the character before the cursor. In "one two three" the positions
        // 3, 7 and 12 therefore test the last letter of "one", the last of "two" and a letter
        // inside "three"; only the second may be italic, hence "010".
        const auto italic = [edit](int position) {
            QTextCursor cursor(edit->document());
            cursor.setPosition(position);
            return cursor.charFormat().fontItalic();
        };
        QTest::keyClicks(edit, "one ");
        child<QAbstractButton>(dialog, "tbItalic")->click();
        QTest::keyClicks(edit, "two");
        child<QAbstractButton>(dialog, "tbItalic")->click();
        QTest::keyClicks(edit, " three");
        QCOMPARE(QString("%1%2%3").arg(italic(3)).arg(italic(7)).arg(italic(12)), "010");
        // Goes from the end to the start of "three" and then one letter into it. With the cursor
        // inside a word and nothing selected, the button has to format the whole word.
        edit->moveCursor(QTextCursor::PreviousWord);
        edit->moveCursor(QTextCursor::Right);
        child<QAbstractButton>(dialog, "tbItalic")->click();
        QCOMPARE(italic(12), true);
    });
}

void tst_ItemDialogs::textFromFileAndUrl()
{
    Designer designer("<text plain='true'/>");
    const auto text = [&designer] { return static_cast<VERadizoTextItem *>(designer.item())->textData(); };
    designer.edit(entering("resource=" + designer.write("terms.txt", "a < b\nc") + "|btnPreview"));
    QCOMPARE(text()->html, "a < b\nc");
    const Avisos messages;
    // The failed load is reported once and must not block the text entered afterwards. The
    // following edit opens and confirms the dialog again, and "edited" has to remain although the
    // resource still cannot be read.
    designer.edit(entering("resource=/none.txt|btnPreview|htmlEdit=edited"));
    QCOMPARE(messages.Textos(), "Cannot read /none.txt.");
    designer.edit(entering(""));
    QCOMPARE(text()->html, "edited");

    const QString url = QUrl::fromLocalFile(designer.write("page.html", "Año")).toString();
    designer.edit(entering("comboSourceType=5|resource=" + url));
    // The page is fetched when the dialog opens, and the text may arrive later, so the check is
    // repeated until it does. Ok then stores the text in the item.
    designer.edit([](QWidget *dialog) { QTRY_COMPARE(child<QPlainTextEdit>(dialog, "htmlEdit")->toPlainText(), "Año"); });
    QCOMPARE(text()->html, "Año");

    Designer picture("<image/>");
    QImage(30, 20, QImage::Format_RGB32).save(picture.Senda("logo.png"));
    picture.edit([&picture](QWidget *dialog) {
        enter(dialog, "comboSourceType=5|resource=" + QUrl::fromLocalFile(picture.Senda("logo.png")).toString() + "|btnPreview");
        QTRY_VERIFY(child<QLabel>(dialog, "lblPreview")->pixmap(Qt::ReturnByValue).width() > 0);
    });
}

void tst_ItemDialogs::crossTableCells()
{
    Designer designer("<crosstab/>");
    designer.edit([](QWidget *dialog) {
        enter(dialog, "cbItalic");
        child<QTabWidget>(dialog, "tabWidget")->setCurrentIndex(1);
        child<QTabWidget>(dialog, "tabWidget_2")->setCurrentIndex(0);
        child(dialog, "lseRight")->findChild<QCheckBox *>()->click();
        // Moving to the next cell has to store the italic font and the right border for the first
        // one and show the second one's own values, where italic is off.
        QTest::keyClick(child(dialog, "listViewCells"), Qt::Key_Down);
        QVERIFY(!child<QCheckBox>(dialog, "cbItalic")->isChecked());
        child(dialog, "lineEditCellText")->setFocus();
        QTest::keyClicks(child(dialog, "lineEditCellText"), "Total");
        // Return accepts the dialog while the line edit still has the focus, so the text must be
        // stored without the cell being left first.
        QTest::keyClick(child(dialog, "lineEditCellText"), Qt::Key_Return);
        QVERIFY(!dialog->isVisible());
    });
    auto *table = static_cast<VERadizoCrossTabItem *>(designer.item());
    QVERIFY(table->cell(0).font.italic() && table->cell(0).border(VERadizoCrossTabItemCell::Right).enabled);
    QVERIFY(!table->cell(1).font.italic());
    QCOMPARE(table->cell(1).text, "Total");
}

void tst_ItemDialogs::scripts()
{
    using Scripts = QHash<QString, QString>;
    Designer designer("<label/>");
    // Runs the scripts dialog and returns the report's scripts afterwards. They are compared as a
    // hash, so their order in the file plays no part.
    const auto edit = [&](Use const &use) {
        answerNext(use);
        designer.Manda(Orden::Scripts);
        return designer.activeDocument()->reportDef()->scripts();
    };
    QCOMPARE(edit(entering("")), (Scripts {{"a", "1"}, {"b", "2"}}));
    QVERIFY(!designer.activeDocument()->isModified());

    QString message;
    QCOMPARE(edit([&](QWidget *dialog) {
        AlAvisar(message, QMessageBox::Yes);
        enter(dialog, "btnRemove");
        QCOMPARE(message, "Are you sure to remove script a?");
        // With a removed, b is the current script and gets the new ID. The added script receives
        // the same ID, which makes the duplicate that Ok has to refuse.
        enter(dialog, "wScripId=renamed|btnAdd|wScripId=renamed");
        AlAvisar(message);
        press(dialog, QDialogButtonBox::Ok);
        QCOMPARE(message, "The ID renamed is used more than once.");
        // The refused Ok left the dialog open. A free ID for the new script resolves the clash,
        // and answerNext presses Ok again at the end.
        enter(dialog, "wScripId=a");
        answerNext(entering("btnAddVar"));
        enter(dialog, "btnExpBuilder");
    }), (Scripts {{"a", "$V{total}"}, {"renamed", "2"}}));

    const Avisos yes(QMessageBox::Yes);
    QCOMPARE(edit([](QWidget *dialog) {
        // The list now holds a and renamed, and Down selects the latter. Once it is removed, a
        // becomes current; after that is removed too, nothing is left to edit until btnAdd creates
        // func0.
        QTest::keyClick(child(dialog, "listView"), Qt::Key_Down);
        enter(dialog, "btnRemove");
        QCOMPARE(child<QLineEdit>(dialog, "wScripId")->text(), "a");
        enter(dialog, "btnRemove");
        QVERIFY(!child(dialog, "wScriptEditor")->isEnabled());
        enter(dialog, "btnAdd");
    }), (Scripts {{"func0", ""}}));
}

void tst_ItemDialogs::zones()
{
    Designer designer("<label/>");
    // SetZone is sent without naming a section, so the detail section is made the current scene
    // first.
    designer.activeDocument()->setCurrentScene(designer.Detalle());
    answerNext(entering("sbZone=4"));
    designer.Manda(Orden::SetZone);
    QCOMPARE(designer.item()->itemData()->zoneID, 4);
}

void tst_ItemDialogs::languageMenu()
{
    VERDLanguage language;
    QMenu menu;
    language.setLanguages("00,,he,xx");
    language.setCurrentLanguage("he");
    // The inner call runs first, and its group is handed to the outer one, so the menu is built
    // twice. It must still have three actions, one for each non-empty part of "00,,he,xx".
    QActionGroup *group = language.buildLanguageMenu(&menu, language.buildLanguageMenu(&menu, nullptr, &menu), &menu);
    QCOMPARE(menu.actions().size(), 3);
    QCOMPARE(group->checkedAction()->text(), "Hebrew");
}

// Creates the QApplication that the widgets need and runs the slots of the class.
QTEST_MAIN(tst_ItemDialogs)
#include "tst_itemdialogs.moc"
