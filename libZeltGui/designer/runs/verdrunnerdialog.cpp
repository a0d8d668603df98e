/*
 * Collects the options of a run and passes them to the main window. The constructor lists the open
 * documents and loads the parameters from the designer's definition. After the dialog is accepted,
 * the caller has to call runReport(), as accepting alone starts nothing. The destructor writes the
 * parameters back and refreshes the data source tree.
 */
#include "verdrunnerdialog.h"
#include "designer/data/verddatasourcetree.h"
#include "designer/data/verdparametereditor.h"
#include "designer/verddocument.h"
#include "designer/verdmainwindow.h"
#include <QPushButton>

VERDRunnerDialog::VERDRunnerDialog(VERDMainWindow *mainWindow, VERDDocument *document, QWidget *parent)
    : QDialog(parent), m_mainWindow(mainWindow), m_document(document),
      m_parameterEditor(new VERDParameterEditor(mainWindow->dummyReportDef(), mainWindow->removedReportParameters(), this))
{
    setupUi(this);
    tabParams->layout()->addWidget(m_parameterEditor);
    buttonBox->button(QDialogButtonBox::Ok)->setText(tr("Run"));
    const QList<VERDDocument *> documents = mainWindow->openedDocuments();
    for (VERDDocument const *each : documents)
        batchListWidget->addItem(each->fileName());
    batchListWidget->setCurrentRow(documents.indexOf(document));
    // With a single document there is nothing to batch.
    cbBatchMode->setDisabled(documents.size() == 1);
    m_parameterEditor->load();
    rbPreview->setFocus();
    connect(cbBatchMode, &QCheckBox::clicked, this, &VERDRunnerDialog::enableBatchMode);
}

VERDRunnerDialog::~VERDRunnerDialog()
{
    m_parameterEditor->save();
    m_mainWindow->dataSourceTree()->updateParameters(m_mainWindow->dummyReportDef());
}

void VERDRunnerDialog::runReport()
{
    using O = VERadizoOutput;
    // Preview has no row: it is the starting value below and stays if none of these buttons is
    // checked.
    const std::pair<QRadioButton *, O::OutputType> choices[] = {
        {rbQtPreview, O::QtPreview}, {rbPrinter, O::Printer}, {rbPdf, O::Pdf},   {rbSvg, O::Svg},
        {rbHtml, O::Html},           {rbImage, O::Image},     {rbText, O::Text}, {rbExcel, O::ExcelHtml},
    };
    O::OutputType type = O::Preview;
    for (auto const &[button, output] : choices) {
        if (button->isChecked())
            type = output;
    }
    QStringList batch;
    // Without batch mode the loop ends at once and the batch stays empty. Otherwise all listed
    // documents go in, whichever row is selected.
    for (int row = 0; cbBatchMode->isChecked() && row < batchListWidget->count(); row++)
        batch.append(batchListWidget->item(row)->text());
    // Has to come before the run, because startReport() reads the parameters from the definition.
    m_parameterEditor->save();
    m_mainWindow->runReport(type, m_document, batch, wPageRange->text());
}
