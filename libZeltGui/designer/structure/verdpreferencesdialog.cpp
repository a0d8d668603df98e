/*
 * Edits a copy of the preferences. load takes the copy and binds the widgets to it; save writes
 * the widgets' values into the copy and assigns the whole to the caller's object. load must
 * therefore come before save, and it may be called again, as it starts with new bindings. Without
 * a call to save, the caller's preferences stay as they were.
 */
#include "verdpreferencesdialog.h"
#include "designer/verdformgeometry.h"
#include <QFileDialog>

VERDPreferencesDialog::VERDPreferencesDialog(QWidget *parent) : QDialog(parent)
{
    setupUi(this);
    for (int points : QFontDatabase::standardSizes())
        comboFontSize->addItem(QString::number(points));
    const std::pair<QToolButton *, QLineEdit *> folders[] = {{btnChooseDir, pathReport}, {btnChooseOutputDir, pathOutput},
                                                             {btnChooseTemplateDir, pathTemplate}, {btnChooseZintDir, pathZint}};
    // The lambda needs path = path because a name from a structured binding can't be captured
    // directly before C++20.
    for (auto const &[button, path] : folders)
        connect(button, &QToolButton::clicked, this, [this, path = path] { openDir(path); });
    connect(btnGridReset, &QPushButton::clicked, this, &VERDPreferencesDialog::resetGrid);
    connect(comboFontFamily, &QFontComboBox::currentFontChanged, this, &VERDPreferencesDialog::showFontSample);
    connect(comboFontSize, &QComboBox::editTextChanged, this, &VERDPreferencesDialog::showFontSample);
    connect(buttons, &QDialogButtonBox::accepted, this, &QDialog::accept);
    connect(buttons, &QDialogButtonBox::rejected, this, &QDialog::reject);
    VERDFormGeometry::keep(this);
}

void VERDPreferencesDialog::load(VERDPreferences const &preferences)
{
    m_edited = preferences;
    // Drops the bindings of an earlier load, so that no widget is bound twice.
    m_binding = {};
    bindEditor();
    bindFiles();
    bindMisc();
    m_binding.bind(plainTextEdit_customSettings, m_edited.customSettings);
    // Called directly, because the signals don't come if the loaded font equals the one already
    // shown.
    showFontSample();
}

void VERDPreferencesDialog::save(VERDPreferences &preferences)
{
    m_binding.apply();
    preferences = m_edited;
}

void VERDPreferencesDialog::bindEditor()
{
    // The font is selected first, so that the binding starts from the index that belongs to the
    // stored family.
    comboFontFamily->setCurrentFont(QFont(m_edited.defaultfontfamily));
    m_binding.bind(comboFontFamily, comboFontFamily->currentIndex(),
                   [this](int) { m_edited.defaultfontfamily = comboFontFamily->currentFont().family(); });
    const QString points = QString::number(m_edited.defaultfontpointsize);
    comboFontSize->setCurrentIndex(comboFontSize->findText(points));
    // Bound through the line edit and not by index, because the user may type a size that isn't in
    // the list.
    m_binding.bind(comboFontSize->lineEdit(), points, [this](QString const &typed) { m_edited.defaultfontpointsize = typed.toInt(); });
    m_binding.bind(cbGridVisible, m_edited.gridvisible);
    m_binding.bind(cbGridSnap, m_edited.snaptogrid);
    m_binding.bind(spGridX, m_edited.gridX);
    m_binding.bind(spGridY, m_edited.gridY);
    m_binding.bind(spFieldWidth, m_edited.defaultFieldWidth);
    m_binding.bind(spFieldHeight, m_edited.defaultFieldHeight);
    m_binding.bind(fieldTxt, m_edited.defaultFieldText);
}

void VERDPreferencesDialog::bindFiles()
{
    m_binding.bind(pathReport, m_edited.reportdir);
    m_binding.bind(pathOutput, m_edited.outputdir);
    m_binding.bind(pathTemplate, m_edited.templatedir);
    m_binding.bind(pathZint, m_edited.zintdir);
    m_binding.bind(spCounter, m_edited.filecounter);
    // Both radio buttons use this writer. It looks only at the first one, so the result is the
    // same whichever of them triggers it.
    const auto writeStrategy = [this](bool) { m_edited.htmlOutputStrategy = rbOneTableMode->isChecked() ? 0 : 1; };
    m_binding.bind(rbOneTableMode, m_edited.htmlOutputStrategy == 0, writeStrategy);
    m_binding.bind(rbMultiTableMode, m_edited.htmlOutputStrategy == 1, writeStrategy);
    m_binding.bind(cssFile, m_edited.htmlOutputCssFile);
}

void VERDPreferencesDialog::bindMisc()
{
    m_binding.bind(cbShowMaximized, m_edited.showmaximized);
    m_binding.bind(cbEnc, m_edited.bpa);
    m_binding.bind(comboRes, m_edited.printerResolution);
    m_binding.bind(spDPI, m_edited.printerDPI);
    m_binding.bind(lePrinterName, m_edited.defaultPrinterName);
    m_binding.bind(cbNoDialog, m_edited.noPrinterDialog);
}

// Changes the widgets only; the preferences get these values with the next save.
void VERDPreferencesDialog::resetGrid()
{
    cbGridVisible->setChecked(false);
    cbGridSnap->setChecked(true);
    spGridX->setValue(6);
    spGridY->setValue(6);
}

void VERDPreferencesDialog::showFontSample()
{
    QFont sample = comboFontFamily->currentFont();
    // While the text is empty or no positive number, the sample keeps the size of the family box's
    // font. A typed 500 is shown in the largest standard size, but the limit doesn't apply to the
    // value that is saved.
    if (const int points = comboFontSize->currentText().toInt(); points > 0)
        sample.setPointSize(qMin(points, QFontDatabase::standardSizes().last()));      // limited: the field grows with the font
    fontTest->setFont(sample);
}

void VERDPreferencesDialog::openDir(QLineEdit *path)
{
    const QString chosen = QFileDialog::getExistingDirectory(this, tr("Open Directory"), path->text(),
                                                             QFileDialog::ShowDirsOnly | QFileDialog::DontResolveSymlinks);
    // Cancelling gives an empty string, and the old path stays.
    if (!chosen.isEmpty())
        path->setText(chosen);
}
