/*
 * Connects Qt's print preview to the report: each paintRequested signal reaches printPreview(),
 * which runs the report on the printer that the preview passes. During that run m_printer points
 * to this printer, so the inherited code draws on it. setReport() must be called before the first
 * signal, or printPreview() returns without drawing. The size and position of a dialog created
 * here are kept in QSettings.
 */
#include "veradizoqtpreviewoutput.h"
#include "report/run/veradizo.h"
#include "shell/vcsettings.h"
#include <QComboBox>
#include <QPrintPreviewDialog>
#include <QPrintPreviewWidget>
#include <QScopedValueRollback>
#include <QScreen>
#include <QToolBar>

static const QLatin1String qtPreviewGeometryKey("geometry/qtpreviewwindow");

// Sets icons of the theme, which the dialog doesn't use. The dialog's actions have no names: they are identified by their
// order. Actions without an icon here are removed: they would rotate or change the paper, which the definition determines.
static void dressToolBar(QPrintPreviewDialog *dialog)
{
    static char const *const names[] = {"fit-width", "fit-page", "zoom-out", "zoom-in", nullptr, nullptr,
                                        "go-first", "go-previous", "go-next", "go-last", "view-page-one", "view-page-sided",
                                        "view-page-multi", nullptr, "print"};
    if (auto *zoom = dialog->findChild<QComboBox *>())
        zoom->setCompleter(nullptr);                    // it would complete a typed 80 to "800%"
    auto *bar = dialog->findChild<QToolBar *>();
    QList<QAction *> actions = bar ? bar->actions() : QList<QAction *>();
    // Shortens only the local list, so that the remaining actions can be matched with names by
    // position. The separators stay in the tool bar.
    actions.erase(std::remove_if(actions.begin(), actions.end(), [](QAction *action) { return action->icon().isNull(); }), actions.end());
    // With a count other than 15 the positions can't be relied on, so the tool bar keeps Qt's
    // icons and actions.
    if (size_t(actions.size()) != std::size(names))
        return;
    for (int i = 0; i < actions.size(); i++) {
        if (names[i])
            actions[i]->setIcon(QIcon::fromTheme(QLatin1String(names[i]), actions[i]->icon()));
        else
            bar->removeAction(actions[i]);
    }
    actions.last()->setShortcut(QKeySequence::Print);
}

VERadizoQtPreviewOutput::VERadizoQtPreviewOutput(QObject *parent) : VERadizoPrinterOutput(parent)
{
    VERadizoOutput::setOutput(QtPreview);
}

VERadizoQtPreviewOutput::VERadizoQtPreviewOutput(bool createDialog, VERadizoPrinter::PrinterMode mode, int dpi, QObject *parent)
    : VERadizoPrinterOutput(mode, dpi, parent), m_ownsViews(true)
{
    VERadizoOutput::setOutput(QtPreview);
    if (!createDialog)
        return;
    m_dialog = new QPrintPreviewDialog(printer());
    dressToolBar(m_dialog);
    // Without usable stored geometry the dialog gets 900 x 1100, but at most 85% of the screen:
    // 1920 x 1080 available pixels give 900 x 918.
    if (!RestauraGeometria(m_dialog, QSettings().value(qtPreviewGeometryKey).toByteArray()))
        m_dialog->resize(QSize(900, 1100).boundedTo(m_dialog->screen()->availableSize() * 0.85));
    connect(m_dialog, &QPrintPreviewDialog::paintRequested, this, &VERadizoQtPreviewOutput::printPreview);
}

VERadizoQtPreviewOutput::~VERadizoQtPreviewOutput()
{
    if (!m_ownsViews)
        return;
    if (m_dialog)
        QSettings().setValue(qtPreviewGeometryKey, m_dialog->saveGeometry());
    // Must happen before the base class destroys the printer that the dialog was given. A view
    // that is already gone has left a null QPointer, which is harmless to delete.
    delete m_dialog.data();
    delete m_widget.data();
}

QPrintPreviewDialog *VERadizoQtPreviewOutput::dialog() const
{
    return m_dialog;
}

void VERadizoQtPreviewOutput::setPreviewWidget(QPrintPreviewWidget *widget)
{
    m_widget = widget;
    connect(widget, &QPrintPreviewWidget::paintRequested, this, &VERadizoQtPreviewOutput::printPreview);
}

bool VERadizoQtPreviewOutput::setup()
{
    // initPrinter() writes copies() to the printer and would otherwise overwrite the count that
    // printPreview() has read from it.
    VERadizoOutput::setCopies(m_requestedCopies);
    initPrinter();
    return true;
}

bool VERadizoQtPreviewOutput::printPreview(QPrinter *printer)
{
    // Rejects a nested run if the preview asks for pages while the report is still running.
    if (!m_report || m_report->isRunning() || !m_report->output())
        return false;
    // A printer without a chosen range reports 0 for both ends.
    const bool allPages = printer->fromPage() < 1 && printer->toPage() < 1;
    m_requestedCopies = printer->copyCount();
    m_report->output()->setPageRange(allPages ? 1 : printer->fromPage(), allPages ? lastPage : printer->toPage());
    // Puts the own printer back on return, so m_printer never keeps pointing to one that belongs
    // to the preview.
    const QScopedValueRollback<QPrinter *> lent(m_printer, printer);
    const bool done = m_report->runReport();
    // Queued because this slot runs inside the dialog's own signal, which must return first.
    if (!done && m_dialog)                              // closes the dialog: the pages so far would look like all
        QMetaObject::invokeMethod(m_dialog, &QDialog::reject, Qt::QueuedConnection);
    return done;
}
