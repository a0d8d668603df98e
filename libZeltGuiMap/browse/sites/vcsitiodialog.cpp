/*
 * Edits the data of a solution, with the fields laid out in a grid. For a new one the caller fills
 * the server list and reads the widgets after acceptance. For an existing one SetSolucion() fills
 * and locks the fields, and accept() lets GetSolucion() write the changes back. m_pSitio tells the
 * two uses apart.
 */
#include "vcsitiodialog.h"
#include "boxes/nombrepath.h"
#include "services/sessions/vcsitio.h"
#include <QCheckBox>
#include <QComboBox>
#include <QGridLayout>
#include <QLabel>
#include <QLineEdit>
#include <QLocale>
#include <QMessageBox>
#include <QPushButton>

static QLineEdit *NuevoDatoFijoSitio(Qt::Alignment alineacion)
{
    auto *pEdit = new QLineEdit;
    pEdit->setReadOnly(true);
    pEdit->setEnabled(false);
    pEdit->setAlignment(alineacion);
    return pEdit;
}

VCSitioDialog::VCSitioDialog(QWidget *pParent)
    : QDialog(pParent), m_pNombre(new QLineEdit), m_pVersion(new QLineEdit), m_pLocal(new QCheckBox(tr("Local"))),
      m_pCompartida(new QCheckBox(tr("Compartida"))), m_pServidor(new QComboBox), m_pLabelImportada(new QLabel(tr("Importada de:"))),
      m_pImportada(NuevoDatoFijoSitio(Qt::AlignLeft)), m_pHistoria(NuevoDatoFijoSitio(Qt::AlignCenter)),
      m_pModificada(NuevoDatoFijoSitio(Qt::AlignCenter))
{
    setWindowTitle(tr("Propiedades de la solución"));
    m_pServidor->setEditable(true);
    const std::pair<QLabel *, QWidget *> aFilas[] = {
        {new QLabel(tr("Nombre:")), m_pNombre}, {new QLabel(tr("Versión:")), m_pVersion}, {nullptr, m_pLocal}, {nullptr, m_pCompartida},
        {new QLabel(tr("Servidor:")), m_pServidor}, {m_pLabelImportada, m_pImportada}, {new QLabel(tr("Nº historia:")), m_pHistoria},
        {new QLabel(tr("Modificada:")), m_pModificada}};
    auto *pRejilla = new QGridLayout;
    pRejilla->setColumnMinimumWidth(1, 256);
    // The two check boxes have no label in the first column, as they carry their own text.
    for (int n = 0; n < int(std::size(aFilas)); n++) {
        if (aFilas[n].first)
            pRejilla->addWidget(aFilas[n].first, n, 0);
        pRejilla->addWidget(aFilas[n].second, n, 1);
    }
    // Stay hidden unless SetSolucion() gets an imported solution.
    m_pLabelImportada->hide();
    m_pImportada->hide();

    auto *pAceptar = new QPushButton(tr("Aceptar")), *pCancelar = new QPushButton(tr("Cancelar"));
    pAceptar->setDefault(true);
    auto *pBotones = new QHBoxLayout;
    pBotones->addStretch();
    pBotones->addWidget(pAceptar);
    pBotones->addWidget(pCancelar);
    auto *pLayout = new QVBoxLayout(this);
    pLayout->addLayout(pRejilla);
    pLayout->addSpacing(8);
    pLayout->addLayout(pBotones);

    connect(m_pNombre, &QLineEdit::editingFinished, this, &VCSitioDialog::ValidaNombre);
    connect(m_pLocal, &QCheckBox::stateChanged, this, &VCSitioDialog::localCheck);
    connect(pAceptar, &QPushButton::clicked, this, &QDialog::accept);
    connect(pCancelar, &QPushButton::clicked, this, &QDialog::reject);
    // Comes after the connections so that localCheck() runs and sets the window icon and the state
    // of the server field.
    m_pLocal->setChecked(true);
}

// A local solution has no server to choose, so the field is enabled only while the box isn't
// checked.
void VCSitioDialog::localCheck(int nEstado)
{
    m_pServidor->setEnabled(nEstado != Qt::Checked);
    QString szIcono;
    VCSitio::GetMimeSourceIcos(nEstado == Qt::Checked ? VCSitio::Local : 0, szIcono);
    setWindowIcon(QIcon(szIcono));
}

void VCSitioDialog::ValidaNombre()
{
    QString szNombre = m_pNombre->text();
    // An empty name stays empty here; accept() reports it.
    if (!szNombre.isEmpty())
        ValidaNombrePath(szNombre, QLatin1Char('_'));
    // Writes only a name that was corrected, since setText() also moves the cursor and clears the
    // undo history of the field.
    if (szNombre != m_pNombre->text())
        m_pNombre->setText(szNombre);
}

void VCSitioDialog::SetSolucion(VCSitio *pSitio)
{
    m_pSitio = pSitio;
    m_pNombre->setText(pSitio->m_szNombre);
    m_pNombre->setEnabled(false);
    m_pVersion->setText(pSitio->m_szVersion);
    // For a solution that isn't local this triggers localCheck(), which enables the server field.
    // SetServidor() must therefore come later, to disable it again.
    m_pLocal->setChecked(pSitio->EsLocal());
    m_pLocal->setEnabled(false);
    m_pCompartida->setChecked(pSitio->EsCompartida());
    SetServidor(pSitio->m_szServidor);
    if (pSitio->m_nEstilo & VCSitio::Importada) {
        m_pImportada->setText(pSitio->m_szServidorImportado);
        m_pLabelImportada->show();
        m_pImportada->show();
    }
    SetBuildNumber(unsigned(pSitio->m_nBuild));
    SetBuildDateTime(pSitio->m_dtBuild);
}

void VCSitioDialog::SetServidor(QString const &szServidor)
{
    // Adds a server missing from the list, because the index set below must exist. An empty name
    // selects nothing.
    if (!szServidor.isEmpty() && m_pServidor->findText(szServidor) < 0)
        m_pServidor->addItem(szServidor);
    m_pServidor->setCurrentIndex(szServidor.isEmpty() ? -1 : m_pServidor->findText(szServidor));
    m_pServidor->setEnabled(false);
}

void VCSitioDialog::AddServidores(QStringList const &aszServidores)
{
    m_pServidor->addItems(aszServidores);
    // Qt selects the first entry when an empty list is filled; this takes the selection back, so
    // the user has to choose.
    m_pServidor->setCurrentIndex(-1);
}

void VCSitioDialog::SetBuildNumber(unsigned int nBuild)
{
    m_pHistoria->setText(QString::number(nBuild));
}

void VCSitioDialog::SetBuildDateTime(QDateTime const &dtBuild)
{
    m_pModificada->setText(QLocale().toString(dtBuild, QLocale::ShortFormat));
}

// Compares and writes only the version and the shared flag, the two values the user can change.
// Also returns false for a new solution, which has nothing to write into.
bool VCSitioDialog::GetSolucion()
{
    if (!m_pSitio || (m_pVersion->text() == m_pSitio->m_szVersion && m_pCompartida->isChecked() == m_pSitio->EsCompartida()))
        return false;
    m_pSitio->m_szVersion = m_pVersion->text();
    m_pSitio->SetEstilo(VCSitio::Compartida, m_pCompartida->isChecked());
    return true;
}

void VCSitioDialog::accept()
{
    // GetSolucion() has already written the changes when this test ends. Without changes the
    // dialog counts as cancelled, so callers can save after acceptance only.
    if (m_pSitio && !GetSolucion())
        reject();
    else if (m_pNombre->text().isEmpty())
        QMessageBox::warning(this, tr("Nombre vacío"), tr("El nombre de la solución no puede estar vacío"), QMessageBox::Ok);
    else
        QDialog::accept();
}
