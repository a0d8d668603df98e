/*
 * Drives a grid with mouse and key events, as a user would, and compares the result with lines
 * worked out by hand. Shown puts a small model of computed rows into a visible grid, and its
 * lines() turns the present order into a short text, so one string checks sorting, groups, filters
 * and sums. Other tests compare the grid with itself: a loaded layout with the saved one, or
 * single changes with a full pass. Grid work may be queued, so most helpers end with settle()
 * before anything is read.
 */
#include "gridkit/grid.h"
#include "gridkit/gridmodelcontroller.h"
#include "gridkit/gridviewbase.h"
#include "temaprueba.h"
#include <QBuffer>
#include <QLineEdit>
#include <QPainter>
#include <QPrinter>
#include <QProcess>
#include <QRandomGenerator>
#include <QSignalSpy>
#include <QStandardItemModel>
#include <QTemporaryDir>
#include <QTest>
#include <set>

using namespace GridKit;

namespace {
// These are the column numbers of Rows. The header labels and the values in add() must stay in the
// same order.
enum { Name, Town, Amount, Day };

class Rows : public QStandardItemModel
{
public:
    explicit Rows(int count) : QStandardItemModel(0, 4)
    {
        setHorizontalHeaderLabels({"Name", "Town", "Amount", "Day"});
        for (int i = 0; i < count; i++)
            add(i, i);
    }
    // Here row is the place and n chooses the values. For n = 5 they are "n0005x", "Jaen", 5.25
    // and 2 January 2024. The factor 7 mixes the amounts, so their order differs from the order of
    // the rows, and the quarters add up exactly in binary, so sums can be compared as text.
    void add(int row, int n)
    {
        QList<QStandardItem *> items;
        for (QVariant const &value : QVariantList {QString("n%1x").arg(n, 4, 10, QChar('0')), QStringList {"Lugo", "", "Jaen"}[n % 3],
                                                   (n * 7 % 10) + 0.25, QDate(2024, 1, 1).addDays(n % 2)}) {
            items.append(new QStandardItem);
            // The values keep their types, so amounts and dates can be compared as numbers and
            // dates, not as texts.
            items.last()->setData(value, Qt::EditRole);
        }
        insertRow(row, items);
    }
};

// A model with a million rows. read contains the rows that have been read.
class Counting : public QAbstractTableModel
{
public:
    int rowCount(QModelIndex const &) const override { return 1000000; }
    int columnCount(QModelIndex const &) const override { return 30; }
    QVariant data(QModelIndex const &index, int role) const override
    {
        // Notes the row for any role, not just for the displayed text. A request for a font or a
        // colour counts as reading too.
        read.insert(index.row());
        return role == Qt::DisplayRole ? index.row() : QVariant();
    }
    // It is mutable because data() is const in the base class.
    mutable std::set<int> read;
};

struct Shown
{
    explicit Shown(int rows, int type = TableView) : model(rows)
    {
        // The type is set before rootView() is called, so that the pointer kept in view belongs to
        // the view of this type.
        grid.setViewType(type);
        view = grid.rootView();
        view->setModel(&model);
        view->options().setSelectionPolicy(MultiRows);
        grid.resize(600, 500);
        grid.show();
        settle();
    }
    // The second call handles what the first one has left in the queue.
    void settle()
    {
        QCoreApplication::processEvents();
        QCoreApplication::processEvents();
    }
    void click(QPoint point, Qt::KeyboardModifiers keys = {})
    {
        QTest::mouseClick(grid.viewport(), Qt::LeftButton, keys, point);
        settle();
    }
    void drag(QPoint from, QPoint to)
    {
        QTest::mousePress(grid.viewport(), Qt::LeftButton, {}, from);
        // The move event is built by hand so that it reports the left button as held down. Without
        // that it would be a plain movement and no drag.
        QMouseEvent move(QEvent::MouseMove, to, Qt::NoButton, Qt::LeftButton, {});
        QCoreApplication::sendEvent(grid.viewport(), &move);
        QTest::mouseRelease(grid.viewport(), Qt::LeftButton, {}, to);
        settle();
    }
    QPoint title(int column) const { return grid.titleRect(column).center(); }
    QPoint cell(int row, int column) const { return grid.visualRect(grid.model()->index(row, column)).center(); }
    // Returns the lines of the view: a row as its number, a group as [number of rows], and its sum as =sum.
    QString lines() const
    {
        QStringList all;
        for (int i = 0; i < view->order().lineCount(); i++) {
            // The meaning of index depends on the kind: for a record it is the row in the model,
            // for a title or a sum it is the group. The sum is that of Amount, whatever the grid
            // shows in other columns.
            const GridOrder::Line line = view->order().lineAt(i);
            all << (line.kind == line.Record           ? QString::number(line.index)
                        : line.kind == line.GroupTitle ? QString("[%1]").arg(view->order().group(line.index).count)
                                                       : '=' + view->order().summary(Amount, Sum, line.index).toString());
        }
        return all.join(' ');
    }
    QList<int> selected() const
    {
        QList<int> rows;
        for (QModelIndex const &row : view->selection()->selectedRowIndexes())
            rows << row.row();
        return rows;
    }
    QByteArray layout()
    {
        QBuffer buffer;
        buffer.open(QIODevice::WriteOnly);
        grid.saveLayoutToDevice(&buffer);
        return buffer.data();
    }
    // The bytes are taken by value because QBuffer keeps a pointer to the array it reads from.
    bool load(QByteArray bytes)
    {
        QBuffer buffer(&bytes);
        buffer.open(QIODevice::ReadOnly);
        return grid.loadLayoutFromDevice(&buffer);
    }

    // Members are destroyed in reverse order, so the grid goes before the model that it shows.
    // Don't swap the two.
    Rows model;
    Grid grid;
    GridViewBase *view;
};
}

class tst_GridKit : public QObject
{
    Q_OBJECT
private slots:
    void sortsByMouse();
    void sortsTextsAsTheLanguageDoes();
    void groupsByMouseAndKeys();
    void menuOfSeveralRows();
    void filters_data();
    void filters();
    void longTextsDifferAtTheirEnd();
    void singleChangesAgreeWithAPass();
    void cancelledPass();
    void unreadableRowKeepsItsAmount();
    void readsOnlyTheScreen();
    void bandsLinesAndFixedColumns();
    void layoutFiles();
    void layoutOfNamedColumns();
    void editsOnlyWhatChanged();
    void typesIntoValues();
    void staysWhereOneTypes();
    void printsEveryRowOnce();
    void darkDesktop();
};

void tst_GridKit::sortsByMouse()
{
    Shown s(6);                                           // amounts 0 7 4 1 8 5
    s.click(s.cell(2, Name));
    s.click(s.title(Amount));
    QCOMPARE(s.lines(), QString("0 3 2 5 1 4"));
    QCOMPARE(s.view->focusedRowIndex(), 2);
    // In the sorted order the line below row 2 is row 5, so the selection must follow the lines on
    // the screen and not the row numbers. Row 3 would be wrong.
    QTest::keyClick(&s.grid, Qt::Key_Down, Qt::ShiftModifier);
    QCOMPARE(s.selected(), QList<int>({2, 5}));
    s.click(s.title(Amount));
    QCOMPARE(s.lines(), QString("4 1 5 2 3 0"));
    s.click(s.title(Town));
    // With Shift the day becomes a second sort column below the town. Rows 1 and 4 both have an
    // empty town, and 4 comes first because its day is 1 January.
    s.click(s.title(Day), Qt::ShiftModifier);
    QCOMPARE(s.lines(), QString("4 1 2 5 0 3"));          // empty texts come first

    int opened = -1;
    connect(s.view, &GridViewBase::editorStarting, [&](EditorEventArgs *args) {
        opened = args->row.modelRowIndex();
        // Marking the event as handled keeps the editor closed. The test only wants to know which
        // record would have been opened.
        args->handled = true;
    });
    QTest::mouseDClick(s.grid.viewport(), Qt::LeftButton, {}, s.grid.lineRect(0).topLeft() + QPoint(20, 5));
    QCOMPARE(opened, 4);
    QVERIFY(!s.view->isEditing());

    // A scanner ends each code with Return. This mustn't open a record, but Return a moment later or in another row does.
    for (const bool moves : {false, true}) {
        opened = -1;
        QTest::keyClicks(&s.grid, "8431");
        QTest::keyClick(&s.grid, Qt::Key_Return);
        QCOMPARE(opened, -1);
        if (moves)
            QTest::keyClick(&s.grid, Qt::Key_Down);
        else
            QTest::qWait(1100);
        QTest::keyClick(&s.grid, Qt::Key_Return);
        QCOMPARE(opened, moves ? 1 : 4);
    }
}

void tst_GridKit::sortsTextsAsTheLanguageDoes()
{
    const QCollator spanish {QLocale(QLocale::Spanish)};
    const QString letters = QString::fromUtf8("aAáÁbnNñÑzZ 1");
    QRandomGenerator random(3);
    GridValues texts;
    std::vector<int> rows;
    // With at most four letters from a set of 13, many of the 3000 texts are equal or differ only
    // in accent or case. Equal ones must keep their row order, because the expected result comes
    // from a stable sort.
    for (int row = 0; row < 3000; row++) {
        QString text;
        for (int n = random.bounded(1, 5); n > 0; n--)
            text += letters[random.bounded(letters.size())];
        texts.push_back(text);
        rows.push_back(row);
    }
    std::vector<int> expected = rows;
    std::stable_sort(expected.begin(), expected.end(), [&](int a, int b) { return spanish(texts[a].toString(), texts[b].toString()); });
    sortRows(rows, texts, false, spanish);
    QVERIFY(rows == expected);
}

void tst_GridKit::groupsByMouseAndKeys()
{
    Shown s(6);
    s.view->options().setGroupSummaryPlace(BelowGroup);
    s.view->getColumn(Amount)->setDefaultGroupSummary(Sum);
    // Dropping a title in the area above the columns groups by it. The empty town comes first with
    // rows 1 and 4, whose sum is 7.25 + 8.25 = 15.5.
    s.drag(s.title(Town), {200, 10});
    QCOMPARE(s.lines(), QString("[2] 1 4 =15.5 [2] 2 5 =9.5 [2] 0 3 =1.5"));
    QCOMPARE(s.view->focusedRowIndex(), 1);               // the first row on the screen

    // Up leads from the first row to the title of its group. A title is no record, so there is
    // neither a focused row nor a selection.
    QTest::keyClick(&s.grid, Qt::Key_Up);
    QVERIFY(!s.view->focusedRow() && s.selected().isEmpty());
    QTest::keyClick(&s.grid, Qt::Key_Minus);
    QTest::keyClick(&s.grid, Qt::Key_Down);
    // Minus has closed the first group, and Return closes the one that Down has reached. The
    // expected lines need Down to pass the sum of the first group and stop at the next title.
    QTest::keyClick(&s.grid, Qt::Key_Return);
    QCOMPARE(s.lines(), QString("[2] =15.5 [2] =9.5 [2] 0 3 =1.5"));
    // Row 5 lies in the closed second group. Giving it the focus must open that group, but not the
    // first.
    s.view->setFocusedRowIndex(5);
    QCOMPARE(s.lines(), QString("[2] =15.5 [2] 2 5 =9.5 [2] 0 3 =1.5"));

    s.view->options().setGroupSummaryPlace(NoGroupSummary);
    // Dropped at the far left, Day comes before Town as the outer group. Each day has three rows,
    // one of each town.
    s.drag(s.title(Day), {2, 10});
    QCOMPARE(s.lines(), QString("[3] [1] 4 [1] 2 [1] 0 [3] [1] 1 [1] 5 [1] 3"));
    // Dragging the first group title down into the rows removes Day from the grouping, and Town
    // moves up to index 0.
    s.drag({20, 15}, {200, 300});
    QCOMPARE(s.view->getColumn(Town)->groupIndex(), 0);
    QCOMPARE(s.view->getColumn(Day)->groupIndex(), -1);
}

void tst_GridKit::menuOfSeveralRows()
{
    Shown s(6);
    s.click(s.cell(1, Name));
    s.click(s.cell(3, Name), Qt::ShiftModifier);
    // A right click inside the selection must keep it, so that a menu can act on all three rows. A
    // plain left click would select row 2 alone.
    QTest::mouseClick(s.grid.viewport(), Qt::RightButton, {}, s.cell(2, Name));
    QCOMPARE(s.selected(), QList<int>({1, 2, 3}));
}

void tst_GridKit::filters_data()
{
    using C = GridFilterCondition;
    QTest::addColumn<int>("column");
    QTest::addColumn<int>("op");
    QTest::addColumn<QVariant>("operand");
    QTest::addColumn<QString>("lines");
    QTest::newRow("equal") << int(Day) << int(C::Equal) << QVariant(QDate(2024, 1, 2)) << "1 3 5";
    // Rows 1 and 4 have an empty town. They count as different from "Lugo" and stay.
    QTest::newRow("other") << int(Town) << int(C::NotEqual) << QVariant("Lugo") << "1 2 4 5";
    QTest::newRow("contains") << int(Town) << int(C::Contains) << QVariant("AE") << "2 5";
    // "Lugo" contains the letter but doesn't begin with it, so no line is left. This is also the
    // case where the focus has to become -1.
    QTest::newRow("begins") << int(Town) << int(C::BeginsWith) << QVariant("u") << "";
    // Row 2 has exactly 4.25 and must not appear.
    QTest::newRow("less") << int(Amount) << int(C::Less) << QVariant(4.25) << "0 3";
    QTest::newRow("greater") << int(Amount) << int(C::Greater) << QVariant(5) << "1 4 5";
    QTest::newRow("empty") << int(Town) << int(C::Empty) << QVariant() << "1 4";
}

void tst_GridKit::filters()
{
    QFETCH(int, column);
    QFETCH(int, op);
    QFETCH(QVariant, operand);
    Shown s(6);
    s.view->setFocusedRowIndex(0);
    // Everything is selected before the filter is set, so hidden rows that stayed selected would
    // show up in the count below.
    s.view->selectAll();
    GridFilter filter;
    filter.push_back({column, GridFilterCondition::Operator(op), operand});
    s.view->modelController()->setFilter(filter);
    s.view->selectAll();
    QTEST(s.lines(), "lines");
    QCOMPARE(s.selected().size(), s.view->order().shownCount());
    // If the filter hides the focused row 0, the focus must go to the first row that is left. With
    // no rows at all both sides are -1.
    QCOMPARE(s.view->focusedRowIndex(), s.selected().value(0, -1));
}

void tst_GridKit::longTextsDifferAtTheirEnd()
{
    Shown s(3);
    const QString start(300, 'a');
    // The first 300 characters are equal and only the last one differs: c, a, b. Comparing
    // shortened texts would put the rows into one group or leave them in the order 0 1 2.
    for (int row = 0; row < 3; row++)
        s.model.setData(s.model.index(row, Name), start + "cab"[row]);
    s.click(s.title(Name));
    QCOMPARE(s.lines(), QString("1 2 0"));
    s.view->groupBy(Name, 0);
    s.settle();
    QCOMPARE(s.lines(), QString("[1] 1 [1] 2 [1] 0"));
    for (const auto op : {GridFilterCondition::Equal, GridFilterCondition::Contains}) {
        GridFilter filter;
        filter.push_back({Name, op, start + "b"});
        s.view->modelController()->setFilter(filter);
        s.settle();
        QCOMPARE(s.lines(), QString("[1] 2"));
    }
}

// Each step makes one change to the model, which the view must take in without a full pass. Then a
// full pass is requested, and the lines must be the same as before it.
void tst_GridKit::singleChangesAgreeWithAPass()
{
    Shown s(20);
    s.view->options().setGroupSummaryPlace(BelowGroup);
    s.view->getColumn(Amount)->setDefaultGroupSummary(Sum);
    s.view->groupBy(Town, 0);
    s.view->getColumn(Day)->setSortOrder(Descending);
    GridFilter filter;
    // This name doesn't exist yet. Step 25 adds it, so a row that the filter hides is also
    // inserted singly.
    filter.push_back({Name, GridFilterCondition::NotEqual, "n0025x"});
    s.view->modelController()->setFilter(filter);
    s.settle();
    QRandomGenerator random(7);
    for (int n = 20; n < 120; n++) {
        const int row = random.bounded(s.model.rowCount());
        s.view->setFocusedRowIndex(random.bounded(s.model.rowCount()));
        // The persistent index follows the record when rows are inserted or removed above it. It
        // becomes invalid if the focused row itself is removed, and then only the selection is
        // checked.
        const QPersistentModelIndex focused = s.model.index(s.view->focusedRowIndex(), 0);
        // The spy is created after the focus has been set, so it counts just the passes that the
        // change itself causes.
        QSignalSpy passes(s.view->modelController(), &GridModelController::aboutToBeChanged);
        if (n % 4 == 0) {
            s.model.removeRow(row);
        } else if (n % 4 == 1) {
            s.model.add(row, n);
        } else if (n % 4 == 2) {
            s.model.setData(s.model.index(row, Amount), n + 0.5);
        } else {
            // Steps 23, 31 and so on give "Vigo", a town that Rows never uses, so this can create
            // a group. The others move a row to "Lugo".
            s.model.setData(s.model.index(row, Town), n % 8 == 3 ? "Lugo" : "Vigo");
            s.view->modelController()->regroupRow(row);
        }
        s.settle();
        QCOMPARE(passes.size(), 0);
        QVERIFY(!focused.isValid() || focused.row() == s.view->focusedRowIndex());
        QCOMPARE(s.selected(), QList<int>({s.view->focusedRowIndex()}));
        const QString lines = s.lines();
        s.view->modelController()->requestPass();
        s.settle();
        QCOMPARE(lines, s.lines());
    }
}

void tst_GridKit::cancelledPass()
{
    Shown s(6);
    s.click(s.title(Amount));
    const QByteArray layout = s.layout();
    GridModelController *controller = s.view->modelController();
    // From here on each pass is cancelled as soon as it announces itself. The order and the
    // settings must then be those from before the click.
    connect(controller, &GridModelController::aboutToBeChanged, controller, &GridModelController::cancel);
    QSignalSpy ends(controller, &GridModelController::changed);
    s.click(s.title(Town));
    s.drag(s.title(Day), {200, 10});
    // A cancelled pass also reports its end, so whoever waits for changed() isn't left waiting.
    QCOMPARE(ends.size(), 2);
    QCOMPARE(s.lines(), QString("0 3 2 5 1 4"));
    // The new sort column and the new group must be taken back too. Otherwise the titles would
    // promise an order that the rows don't have.
    QCOMPARE(s.layout(), layout);
}

void tst_GridKit::unreadableRowKeepsItsAmount()
{
    struct Unreadable : QStandardItem
    {
        // Simulates a reading that is broken off: the value returned is empty, but it must not be
        // taken for the real one.
        QVariant data(int) const override
        {
            controller->cancel();
            return {};
        }
        GridModelController *controller = nullptr;
    };
    Shown s(3);
    s.view->options().setFooterSummaryVisible(true);
    s.view->getColumn(Amount)->setFooterSummary(Sum);
    s.settle();
    auto *item = new Unreadable;
    item->controller = s.view->modelController();
    {
        // Without the blocker, setItem() would announce the new item by itself. The signal is sent
        // by hand below, for this one cell.
        const QSignalBlocker noReset(s.model);
        s.model.setItem(1, Amount, item);
    }
    emit s.model.dataChanged(item->index(), item->index());
    // The sum is still 0.25 + 7.25 + 4.25. Had the empty value replaced the old one, it would be
    // 4.5.
    QCOMPARE(s.view->order().summary(Amount, Sum, -1).toDouble(), 11.75);
}

void tst_GridKit::readsOnlyTheScreen()
{
    Counting model;
    Grid grid;
    grid.rootView()->setModel(&model);
    grid.rootView()->options().setFooterSummaryVisible(true);
    grid.rootView()->getColumn(0)->setFooterSummary(Count);
    grid.resize(800, 500);
    grid.show();
    QVERIFY(QTest::qWaitForWindowExposed(&grid));
    grid.rootView()->bestFit();
    QTest::keyClick(&grid, Qt::Key_End, Qt::ControlModifier);
    grid.grab();
    // Row 0 proves that the first screen was read and row 999999 that End reached the last one.
    // The limit of 60 fails if the count in the footer, bestFit() or the jump reads the rows
    // between.
    QVERIFY(model.read.count(0) && model.read.count(999999) && model.read.size() < 60);
}

void tst_GridKit::bandsLinesAndFixedColumns()
{
    Shown s(3, BandedTableView);
    auto *view = static_cast<GridBandedTableView *>(s.view);
    GridTableBand *inner = view->addBand("inner"), *outer = view->addBand("outer");
    inner->setBandIndex(outer->index());
    // This would put each band inside the other. The second call must be refused, so the outer
    // band stays at the top with index -1.
    outer->setBandIndex(inner->index());
    QCOMPARE(outer->bandIndex(), -1);
    view->getColumn(Day)->setFixedKind(FixedLeft);
    for (const int column : {Name, Town, Amount})
        view->getColumn(column)->setBandIndex(inner->index());
    view->getColumn(Amount)->setRowIndex(1);
    view->getColumn(Name)->setWidth(900);
    s.settle();
    // Amount is alone on the second line of the band and takes its full width: 900 for Name and
    // 100 for Town.
    QCOMPARE(s.grid.titleRect(Amount).width(), 1000);
    // Day lies outside the two-line band, so its title reaches over both lines.
    QCOMPARE(s.grid.titleRect(Day).height(), 2 * s.grid.titleRect(Name).height());
    // Town begins far beyond the 600 pixels of the grid. The focus must scroll it into view, or
    // indexAt() would not find it there.
    view->setFocusedColumnIndex(Town);
    QCOMPARE(s.grid.indexAt(s.cell(1, Town)), s.grid.model()->index(1, Town));
    // The column "Day" is fixed on the left: it doesn't scroll with the others.
    QCOMPARE(s.grid.indexAt({50, s.cell(1, Amount).y()}), s.grid.model()->index(1, Day));
}

void tst_GridKit::layoutFiles()
{
    const auto banded = [](Shown &s) { static_cast<GridBandedTableView *>(s.view)->addBand("band"); };
    Shown s(6, BandedTableView), other(6, BandedTableView);
    banded(s);
    banded(other);
    const QByteArray original = other.layout();
    QSignalSpy updates(s.view, &GridViewBase::columnsUpdated);
    // Name goes to the place of Amount, which makes Town the first column. Then the right edge of
    // its title is pulled by 33 pixels, from 100 to 133. Each of the two drags must give one
    // signal.
    s.drag(s.title(Name), s.title(Amount));
    s.drag(s.grid.titleRect(Town).bottomRight(), s.grid.titleRect(Town).bottomRight() + QPoint(33, 0));
    QCOMPARE(updates.size(), 2);
    s.view->groupBy(Town, 0);
    s.view->getColumn(Amount)->setSortOrder(Descending);
    s.view->getColumn(Day)->setVisible(false);
    s.view->getColumn(Day)->setBandIndex(0);
    s.settle();
    const QByteArray layout = s.layout();
    QVERIFY2(layout.contains(R"(<GridKit:TabularData visual="0" width="133" sortOrder="0" group="0"/>)"), layout);
    QVERIFY(other.load(layout));
    other.settle();
    QCOMPARE(other.layout(), layout);
    QCOMPARE(other.lines(), s.lines());

    for (const int column : {int(Town), int(Name)}) {         // each of them is the first sort column once
        s.view->getColumn(Name)->setSortOrder(Unsorted);
        s.view->getColumn(column)->setSortOrder(Ascending);
    }
    QVERIFY(other.load(s.layout()));
    other.settle();
    QCOMPARE(other.lines(), s.lines());

    // This grid has the plain table view and no band, so it must refuse a layout of a banded view.
    QVERIFY(!Shown(1).load(layout));
    QVERIFY(!other.load(QByteArray(layout).replace("1.2", "1.0")));
    // Even one more line break is refused: the reader accepts only what the grid writes itself.
    QVERIFY(!other.load(QByteArray(layout).replace("<GridKit:Columns>", "\n<GridKit:Columns>")));
    // Cuts the layout off after each byte, and none of these pieces may load. White space at the
    // end is left out, because the layout is complete without it.
    for (int i = 0; i < layout.trimmed().size(); i++) {
        QVERIFY(!other.load(layout.left(i)));
        for (char const *number : {"999999999", "-7"}) {
            // Replaces the first digit of a number, so that a width of 133 becomes 99999999933 or
            // -733. Such a layout may be refused or loaded, but if it loads, the grid must still
            // be able to draw itself with a sensible row height.
            if (i && layout[i - 1] == '"' && isdigit(layout[i]) && other.load(QByteArray(layout).replace(i, 1, number))) {
                other.settle();
                other.grid.grab();
                QVERIFY(other.view->geometry().recordHeight() < 2000);
            }
        }
    }
    // After all these attempts a good layout must still restore everything, with nothing left over
    // from the distorted ones.
    QVERIFY(other.load(original));
    QCOMPARE(other.layout(), original);
}

// Since the layout was saved, a column has been removed and another one was added.
void tst_GridKit::layoutOfNamedColumns()
{
    const auto name = [](Shown &s, QStringList const &names) {
        for (int i = 0; i < names.size(); i++)
            s.model.horizontalHeaderItem(i)->setData(names[i], ColumnNameRole);
    };
    Shown s(6), other(6);
    name(s, {"GONE", "TOWN", "AMOUNT", "DAY"});
    name(other, {"TOWN", "NEW", "AMOUNT", "DAY"});
    s.view->getColumn(1)->setVisible(false);
    s.view->getColumn(0)->setWidth(55);
    s.view->getColumn(3)->setVisualIndex(0);
    QVERIFY(other.load(s.layout()));
    QList<bool> visible;
    for (int i = 0; i < 4; i++)
        visible << other.view->getColumn(i)->isVisible();
    // Columns are matched by name. TOWN was hidden as column 1 and is column 0 here. By position,
    // NEW would have been hidden instead.
    QCOMPARE(visible, QList<bool>({false, true, true, true}));
    // The width of 55 belonged to GONE, so no column may inherit it.
    QVERIFY(other.view->getColumn(0)->width() != 55 && other.view->getColumn(1)->width() != 55);
    QCOMPARE(other.view->columnsByPlace().front()->index(), 3);
}

void tst_GridKit::editsOnlyWhatChanged()
{
    Shown s(3);
    // The keys go to QApplication::focusWidget(), which is null as long as the window isn't
    // active.
    QVERIFY(QTest::qWaitForWindowActive(&s.grid));
    s.model.setData(s.model.index(1, Day), QDate());
    // The editors may show an empty date or so many decimals differently. Going through them with
    // Tab must not write the shown form back.
    s.model.setData(s.model.index(1, Amount), 0.1234567890123);
    QSignalSpy changes(&s.model, &QAbstractItemModel::dataChanged);
    s.click(s.cell(1, Name));
    QTest::keyClick(&s.grid, Qt::Key_F2);
    for (int column = Name; column <= Day; column++) {
        QVERIFY(s.view->isEditing() && s.view->focusedColumnIndex() == column);
        QTest::keyClick(QApplication::focusWidget(), Qt::Key_Tab);
    }
    QVERIFY(!s.view->isEditing());
    QCOMPARE(changes.size(), 0);

    s.view->getColumn(Town)->editorRepository()->setEditorActivationPolicy(KeyPress);
    s.click(s.cell(2, Town));
    // The first key both opens the editor and becomes its first character, so only "igo" is typed
    // after it.
    QTest::keyClick(&s.grid, 'V');
    QTest::keyClicks(QApplication::focusWidget(), "igo");
    QTest::keyClick(QApplication::focusWidget(), Qt::Key_Up);
    QCOMPARE(s.model.index(2, Town).data().toString(), QString("Vigo"));
    QCOMPARE(s.view->focusedRowIndex(), 1);
    QVERIFY(s.grid.testAttribute(Qt::WA_InputMethodEnabled));
    QSignalSpy starting(s.view, &GridViewBase::editorStarting);
    // The first event only has text that is still being composed, as after a dead key. The editor
    // must wait for the committed character.
    QInputMethodEvent begun("a", {}), accented;
    accented.setCommitString("\u00c1");
    QApplication::sendEvent(&s.grid, &begun);
    QVERIFY(!s.view->isEditing());
    // Sends another commit to the grid while the focus is moving to the new editor. This must not
    // start a second editor, and its "a" must not get into the text, which ends as "Ávila". The
    // connection is cut right afterwards, because later focus changes would send it again.
    const auto again = connect(qApp, &QApplication::focusChanged, &s.grid, [&s] {
        QInputMethodEvent rest;
        rest.setCommitString("a");
        QApplication::sendEvent(&s.grid, &rest);
    });
    QApplication::sendEvent(&s.grid, &accented);
    disconnect(again);
    QCOMPARE(starting.count(), 1);
    QTest::keyClicks(QApplication::focusWidget(), "vila");
    QTest::keyClick(QApplication::focusWidget(), Qt::Key_Up);
    QCOMPARE(s.model.index(1, Town).data().toString(), QString("\u00c1vila"));
    s.click(s.cell(1, Amount));
    QTest::keyClick(&s.grid, Qt::Key_F2);
    QTest::keyClicks(QApplication::focusWidget(), "7");
    QTest::keyClick(QApplication::focusWidget(), Qt::Key_Up);                // leaves the cell, but doesn't count up
    QCOMPARE(s.model.index(1, Amount).data().toDouble(), 7.);
    QCOMPARE(s.view->focusedRowIndex(), 0);
    s.click(s.cell(1, Town));
    QTest::keyClick(&s.grid, 'x');
    // The edited record disappears and the one below moves to index 1. The "x" must not be written
    // into that one, which keeps "Vigo".
    s.model.removeRow(1);
    QVERIFY(!s.view->isEditing());
    QCOMPARE(s.model.index(1, Town).data().toString(), QString("Vigo"));

    s.view->getColumn(Town)->setEditorType(CheckBoxEditor);
    s.click(s.cell(0, Name));
    QTest::keyClick(&s.grid, Qt::Key_F2);
    QTest::keyClick(QApplication::focusWidget(), Qt::Key_Tab);
    QVERIFY(!s.view->isEditing() && s.view->focusedColumnIndex() == Town);
    QTest::keyClick(&s.grid, Qt::Key_Tab);                // from a check box, Tab continues to the next cell
    QVERIFY(s.view->isEditing() && s.view->focusedColumnIndex() == Amount);
}

void tst_GridKit::typesIntoValues()
{
    Shown s(3);
    QVERIFY(QTest::qWaitForWindowActive(&s.grid));
    // Without the automatic selection the cursor stands at the end of 7.25. Backspace and 9
    // therefore give 7.29, where a selected text would have been replaced by 9.
    s.view->getColumn(Amount)->editorRepository()->setAutoSelect(false);
    s.click(s.cell(1, Amount));
    QTest::keyClick(&s.grid, Qt::Key_F2);
    QTest::keyClick(QApplication::focusWidget(), Qt::Key_Backspace);
    QTest::keyClick(QApplication::focusWidget(), '9');
    QTest::keyClick(QApplication::focusWidget(), Qt::Key_Tab);
    QCOMPARE(s.model.index(1, Amount).data().toDouble(), 7.29);
    QTest::keyClick(QApplication::focusWidget(), '5');    // replaces the first part of the date
    QTest::keyClick(QApplication::focusWidget(), Qt::Key_Tab);
    QCOMPARE(s.model.index(1, Day).data().toDate().day(), 5);
}

// The row moves when it is sorted again. The focus must follow it, or the next value would go to another record.
void tst_GridKit::staysWhereOneTypes()
{
    Shown s(6);
    QVERIFY(QTest::qWaitForWindowActive(&s.grid));
    s.view->getColumn(Amount)->setSortOrder(Descending);
    s.settle();
    const int first = s.view->focusedRowIndex();
    // Row 4 has the largest amount, 8.25, and is on the first line. With 2 it belongs on the
    // fourth, between 4.25 and 1.25, so the line changes but the row doesn't.
    QCOMPARE(s.view->focusedLine(), 0);
    s.view->setFocusedColumnIndex(Amount);
    QTest::keyClick(&s.grid, Qt::Key_F2);
    QTest::keyClicks(QApplication::focusWidget(), "2");
    QTest::keyClick(QApplication::focusWidget(), Qt::Key_Return);
    s.view->modelController()->requestPass();
    s.settle();
    QCOMPARE(s.view->focusedRowIndex(), first);
    QVERIFY(s.view->focusedLine() > 0);
}

void tst_GridKit::printsEveryRowOnce()
{
    Shown s(200);
    s.grid.setFont(QFont("Inter"));                       // a font that draws signs differently beside digits
    s.model.setData(s.model.index(0, Day), "-5 (A=2)");
    s.view->getColumn(Day)->setWidth(1500);
    s.view->options().setFooterSummaryVisible(true);
    s.view->getColumn(Amount)->setFooterSummary(Sum);
    s.view->groupBy(Town, 0);
    const QTemporaryDir folder;
    QPrinter printer;
    printer.setOutputFileName(folder.filePath("grid.pdf"));
    // Prints to the PDF and returns its text. The test needs the program pdftotext, which writes
    // to standard output for "-" and ends each page with a form feed.
    const auto printed = [&] {
        s.view->print(&printer);
        QProcess reader;
        reader.start("pdftotext", {printer.outputFileName(), "-"});
        reader.waitForFinished();
        return QString(reader.readAll());
    };
    const QString text = printed();
    for (int n = 0; n < 200; n++)
        QCOMPARE(text.count(QString("n%1x").arg(n, 4, 10, QChar('0'))), 1);
    QVERIFY(text.contains("-5 (A=2)"));
    QVERIFY(text.count('\f') > 1);
    // The titles must be repeated on each page, exactly once.
    QCOMPARE(text.count("Day"), text.count('\f'));
    // The footer sum appears once in the whole print. Ten rows in turn give 0 to 9, so 200 rows
    // give 20 * 45 = 900, and the quarters add 50.
    QCOMPARE(text.count("950"), 1);
    printer.setPrintRange(QPrinter::PageRange);
    printer.setFromTo(2, 3);
    // Sections count from 0, so 1 to 2 are the second and third page. The last form feed isn't
    // part of a section and is added again.
    QCOMPARE(printed(), text.section('\f', 1, 2) + '\f');
}

// On a dark desktop the cells are readable, and printed pages are white all the same.
void tst_GridKit::darkDesktop()
{
    // The theme comes first, because the palette read below and the grid must both be made under
    // it.
    const TemaOscuro theme;
    const QColor ground = QPalette().color(QPalette::Base);
    const auto holds = [](QImage const &image, QColor const &color) {
        // Reads the pixels as one array. This works because both images have 32 bits per pixel, so
        // their lines have no padding. The colour must match exactly, so smoothed edges of letters
        // don't count.
        const auto *pixels = reinterpret_cast<QRgb const *>(image.constBits());
        return std::count(pixels, pixels + image.width() * image.height(), color.rgb()) > 0;
    };
    Shown s(2);
    s.model.setData(s.model.index(1, Name), ground, Qt::DecorationRole);
    // Dark red would be hard to read on the dark ground, so it may not appear on the screen. On
    // white paper it is readable and must be kept.
    s.model.setData(s.model.index(1, Name), QColor(Qt::darkRed), Qt::ForegroundRole);
    const QImage screen = s.grid.grab().toImage().convertToFormat(QImage::Format_RGB32);
    QVERIFY(holds(screen, ground) && !holds(screen, Qt::darkRed));
    QPrinter printer;
    QImage page(printer.width(), 200, QImage::Format_RGB32);
    page.fill(Qt::white);
    QPainter painter(&page);
    s.view->print(painter, printer);
    QVERIFY(!holds(page, ground) && holds(page, Qt::darkRed));
}

QTEST_MAIN(tst_GridKit)
#include "tst_gridkit.moc"
