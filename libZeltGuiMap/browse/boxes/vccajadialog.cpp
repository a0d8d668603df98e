/*
 * Shows the properties of a box in tabs and writes them back on request. A constructor builds the
 * controls, fills them from the box, or from the site and type of a new one, and then lists the
 * boxes that can be inherited. accept() checks passwords and names and closes the dialog without
 * storing anything; the caller then passes the box to GetInfoCaja(). Inherited boxes that aren't
 * loaded travel through the list as stored texts, so that editing a box doesn't lose them.
 */
#include "vccajadialog.h"
#include "boxes/registry/vcmapestibador.h"
#include "editviews/image/vimageedit.h"
#include "model/vcgestormensajes.h"
#include "services/sessions/vcsitio.h"
#include "shell/login/vccambiarpassworddlg.h"
#include "vccajacolorestab.h"
#include "vccajafontstab.h"
#include "vccajageneraltab.h"
#include "vccajaherenciatab.h"
#include "vccajaidiomastab.h"
#include <QBoxLayout>
#include <QLabel>
#include <QLineEdit>
#include <QListWidget>
#include <QLocale>
#include <QPushButton>
#include <QTabWidget>
#include <QTableWidget>
#include <QTextEdit>

// Item data of an inherited box that isn't loaded: its stored identifier, name and version.
static constexpr int nRolHerenciaGuardada = Qt::UserRole + 1;

// Shown in the password fields if the box has a password. While it is there, the password stays unchanged.
static QString PasswordSinTocar()
{
    // accept() passes this text to GetMotivoPasswordNoSirve() like a typed one. It has to be
    // acceptable there, or a box with an untouched password couldn't be confirmed.
    return QStringLiteral("~sin~tocar~").repeated(4);
}

static void AvisaEnDialogoCaja(QString const &szTexto)
{
    GetGestorMensajes()->Send(VCGestorMensajes::SalidaVentana, szTexto, VCGestorMensajes::Aviso, 0);
}

// The type has to be set before LlenaAllCajasHeredables(), which filters by it. m_pCaja stays
// null, so no box is left out there for its relation to this one.
VCCajaDialog::VCCajaDialog(VCSitio const *pSitio, VCMapCaja::ECajaTipo eTipo, QWidget *pParent) : QDialog(pParent)
{
    ConstruyeControles();
    SetSitio(pSitio);
    SetTipoCaja(eTipo);
    setWindowTitle(tr("Nuevo proyecto"));
    LlenaAllCajasHeredables();
    m_pIdiomas->SetIdiomasDefault();
}

VCCajaDialog::VCCajaDialog(VCMapCaja const *pCaja, QWidget *pParent) : QDialog(pParent)
{
    ConstruyeControles();
    // Sets m_pCaja and m_eTipo, on which the filter in LlenaAllCajasHeredables() depends.
    SetInfoCaja(pCaja);
    setWindowTitle(tr("Propiedades del proyecto"));
    LlenaAllCajasHeredables();
    m_pAceptar->setEnabled(pCaja->m_bBloqueada);
}

// Has to run before the Set functions, because it creates the tabs and the fields they write to.
void VCCajaDialog::ConstruyeControles()
{
    auto *pTabs = new QTabWidget;
    pTabs->addTab(m_pGeneral = new VCCajaGeneralTab, tr("&General"));
    pTabs->addTab(m_pHerencia = new VCCajaHerenciaTab, tr("&Herencia"));
    pTabs->addTab(m_pColores = new VCCajaColoresTab, tr("&Colores"));
    pTabs->addTab(m_pFonts = new VCCajaFontsTab, tr("&Fuentes"));
    pTabs->addTab(m_pIdiomas = new VCCajaIdiomasTab, tr("&Idiomas"));
    pTabs->addTab(m_pComentarios = new QTextEdit, tr("Co&mentarios"));
    // Comments are stored as plain text, so formatting from pasted text would be lost on saving
    // anyway.
    m_pComentarios->setAcceptRichText(false);
    m_pAceptar = new QPushButton(tr("Aceptar"));
    auto *pCancelar = new QPushButton(tr("Cancelar"));
    connect(m_pAceptar, &QPushButton::clicked, this, &VCCajaDialog::accept);
    connect(pCancelar, &QPushButton::clicked, this, &QDialog::reject);
    auto *pBotones = new QHBoxLayout;
    pBotones->addStretch(1);
    pBotones->addWidget(m_pAceptar);
    pBotones->addWidget(pCancelar);
    auto *pLayout = new QVBoxLayout(this);
    pLayout->addWidget(pTabs);
    pLayout->addLayout(pBotones);
    m_pAceptar->setDefault(true);
    m_pGeneral->m_pNombre->setFocus(Qt::OtherFocusReason);
}

// --- Showing the box's properties ----------------------------------------------------------------------------------------

void VCCajaDialog::SetSitio(VCSitio const *pSitio)
{
    if (!pSitio)
        return;
    QString szIcono;
    VCSitio::GetMimeSourceIcos(pSitio->m_nEstilo, szIcono);
    m_pGeneral->m_pIconoSitio->setPixmap(QIcon(szIcono).pixmap(16));
    // One arg() call with three texts replaces the markers in a single pass, so a "%2" inside a
    // name isn't taken for a marker. A local site called "Casa" gives "Casa", the translated "en"
    // and the translated "Local".
    m_pGeneral->m_pSitio->setText(
        QStringLiteral("%1 %2 %3").arg(pSitio->m_szNombre, tr("en"), pSitio->EsLocal() ? tr("Local") : pSitio->m_szServidor));
}

void VCCajaDialog::SetTipoCaja(VCMapCaja::ECajaTipo eTipo)
{
    m_eTipo = eTipo;
    QString szIcono;
    VCMapCaja::GetNameMimeSourceCajaTipo(eTipo, szIcono, 0);
    setWindowIcon(QIcon(szIcono));
}

void VCCajaDialog::SetBuildNumber(unsigned int nBuild)
{
    m_pGeneral->m_pHistoria->setText(QString::number(nBuild));
}

void VCCajaDialog::SetBuildDateTime(QDateTime const &dtBuild)
{
    m_pGeneral->m_pGuardada->setText(QLocale().toString(dtBuild, QLocale::ShortFormat));
}

// m_pCaja is set first because SetHerencia() reads it. The box is kept by pointer and not owned,
// so it has to outlive the use made of it here.
void VCCajaDialog::SetInfoCaja(VCMapCaja const *pCaja)
{
    m_pCaja = pCaja;
    m_pGeneral->m_pNombre->setText(pCaja->m_szNombre);
    m_pGeneral->m_pVersion->setText(pCaja->m_szVersion);
    m_pGeneral->m_pAlias->setText(pCaja->m_szAlias);
    m_pGeneral->m_pID->setText(pCaja->m_szID);
    SetBuildNumber(unsigned(pCaja->m_nHistoria));
    SetBuildDateTime(pCaja->m_dtGuardada);
    // Without a password both fields stay empty, which also counts as confirmed, since they are
    // equal.
    if (pCaja->TienePassword()) {
        m_pGeneral->m_pPassword->setText(PasswordSinTocar());
        m_pGeneral->m_pConfirmacion->setText(PasswordSinTocar());
    }
    m_pComentarios->setPlainText(pCaja->m_szComentarios);
    m_pGeneral->m_pIcono32->SetImage(pCaja->m_imgIcono32.GetImage());
    m_pGeneral->m_pIcono64->SetImage(pCaja->m_imgIcono64.GetImage());
    SetSitio(pCaja->m_pSitio);
    SetTipoCaja(pCaja->m_eTipoCaja);
    SetHerencia();
    m_pColores->SetPaletas(&pCaja->m_gestorPaletas);
    m_pIdiomas->SetIdiomas(pCaja->m_aIdiomas);
    // SetFonts() moves the iterator forward, so it needs a variable and not a temporary.
    QMapIterator<QString, QFont> fuentes(pCaja->m_mapDefinesFont);
    m_pFonts->SetFonts(fuentes);
}

// The list of identifiers decides how many rows there are. The other lists are read with value(),
// which gives null or an empty text if they are shorter. With three identifiers and just the
// second box loaded, the rows are "?", that box and "?", in the stored order.
void VCCajaDialog::SetHerencia()
{
    for (int n = 0; n < m_pCaja->m_aIDCajasHeredadas.size(); n++) {
        if (VCMapCaja *pHeredada = m_pCaja->m_aCajasHeredadas.value(n)) {
            VCCajaHerenciaTab::AddCaja(m_pHerencia->m_pHeredadas, pHeredada);
            continue;
        }
        const QStringList aszGuardado {m_pCaja->m_aIDCajasHeredadas.at(n), m_pCaja->m_aNombresCajasHeredadas.value(n),
                                       m_pCaja->m_aVersionesCajasHeredadas.value(n)};
        auto *pItem = new QListWidgetItem(QStringLiteral("?"), m_pHerencia->m_pHeredadas);
        // There is no box to point to. GetHerencia() uses the texts stored under the other role
        // when GetCaja() returns null.
        pItem->setData(Qt::UserRole, 0);
        pItem->setData(nRolHerenciaGuardada, aszGuardado);
        pItem->setToolTip(aszGuardado.at(1));
    }
}

// Offers the loaded boxes that this one could still inherit. A data box may inherit just data
// boxes; the other types have no such limit.
void VCCajaDialog::LlenaAllCajasHeredables()
{
    for (VCMapCaja *pOtra : GetEstibador()->GetAllCajas()) {
        if (m_eTipo == VCMapCaja::CajaDatos && pOtra->m_eTipoCaja != VCMapCaja::CajaDatos)
            continue;
        // Leaves out the box itself, those it already inherits and those that inherit it, directly
        // or through others, since they would close a circle. If B inherits A, the dialog of A
        // doesn't offer B.
        if (m_pCaja && (pOtra == m_pCaja || m_pCaja->HeredasDeLaCaja(pOtra->m_szID)
                        || pOtra->HeredasDeLaCaja_Recursivo(m_pCaja->m_szID)))
            continue;
        VCCajaHerenciaTab::AddCaja(m_pHerencia->m_pHeredables, pOtra);
    }
}

// --- Writing them into the box -------------------------------------------------------------------------------------------

bool VCCajaDialog::EsPasswordConfirmada() const
{
    return m_pGeneral->m_pPassword->text() == m_pGeneral->m_pConfirmacion->text();
}

// Reports the first problem found and leaves the dialog open, so the user sees one warning at a
// time. QDialog::accept() is reached when no check objects.
void VCCajaDialog::accept()
{
    // These are copies: removeDuplicates() shortens them without touching the tabs. It returns how
    // many it removed, so "A", "B", "A" gives 1 and counts as a failure.
    QStringList aszPaletas = m_pColores->GetNombres(), aszFuentes = m_pFonts->GetClaves();
    if (!EsPasswordConfirmada())
        AvisaEnDialogoCaja(tr("Contraseña no confirmada"));
    else if (const QString szMotivo = GetMotivoPasswordNoSirve(m_pGeneral->m_pPassword->text()); !szMotivo.isEmpty())
        AvisaEnDialogoCaja(szMotivo);
    else if (aszPaletas.removeDuplicates() || aszPaletas.contains(QString()) || aszFuentes.removeDuplicates() || aszFuentes.contains(QString()))
        AvisaEnDialogoCaja(tr("Cada paleta y cada fuente necesita un nombre propio"));       // boxes store both by name
    else
        QDialog::accept();
}

// Call it after the dialog has been accepted, because the checks of accept() aren't repeated here.
// The box may be a different object from m_pCaja, which is null for a new box.
void VCCajaDialog::GetInfoCaja(VCMapCaja *pCaja)
{
    if (!pCaja->m_bBloqueada)
        return;
    pCaja->m_szNombre = m_pGeneral->m_pNombre->text();
    pCaja->m_szVersion = m_pGeneral->m_pVersion->text();
    pCaja->m_szAlias = m_pGeneral->m_pAlias->text();
    // The placeholder means that the user left the password alone. An emptied field differs from
    // it, so the empty text is passed to SetPassword().
    if (m_pGeneral->m_pPassword->text() != PasswordSinTocar())
        pCaja->SetPassword(m_pGeneral->m_pPassword->text());
    pCaja->m_szComentarios = m_pComentarios->toPlainText();
    pCaja->m_imgIcono32.SetImage(m_pGeneral->m_pIcono32->GetImage());
    pCaja->m_imgIcono64.SetImage(m_pGeneral->m_pIcono64->GetImage());
    GetHerencia(pCaja);
    m_pColores->GetPaletas(&pCaja->m_gestorPaletas);
    GetFonts(pCaja);
    pCaja->SetModified();
    if (!m_pIdiomas->GetIdiomasToCaja(pCaja)) {
        AvisaEnDialogoCaja(
            tr("El proyecto %1 ha de tener al menos un idioma.\n\nSe le ha añadido el idioma del sistema.").arg(pCaja->m_szNombre));
    }
}

// Rebuilds the inheritance from the rows of the list, whose order becomes the order in the box.
void VCCajaDialog::GetHerencia(VCMapCaja *pCaja) const
{
    // Going on until the list is empty relies on RemoveCajaHeredada() shortening
    // m_aIDCajasHeredadas by the entry removed.
    while (!pCaja->m_aIDCajasHeredadas.isEmpty())
        pCaja->RemoveCajaHeredada(0);
    for (int n = 0; n < m_pHerencia->m_pHeredadas->count(); n++) {
        QListWidgetItem const *pItem = m_pHerencia->m_pHeredadas->item(n);
        VCMapCaja *pHeredada = VCCajaHerenciaTab::GetCaja(pItem);
        // Identifier, name and version, in the same order in which SetHerencia() stored them for a
        // box that isn't loaded.
        const QStringList aszDatos = pHeredada ? QStringList {pHeredada->m_szID, pHeredada->m_szNombre, pHeredada->m_szVersion}
                                               : pItem->data(nRolHerenciaGuardada).toStringList();
        // A box that is already inherited isn't added a second time.
        if (pCaja->HeredasDeLaCaja(aszDatos.at(0)))
            continue;
        // The four lists belong together by index, so they have to grow together. For a box that
        // isn't loaded a null pointer is added to keep them in step.
        pCaja->m_aIDCajasHeredadas.append(aszDatos.at(0));
        pCaja->m_aNombresCajasHeredadas.append(aszDatos.at(1));
        pCaja->m_aVersionesCajasHeredadas.append(aszDatos.at(2));
        pCaja->m_aCajasHeredadas.append(pHeredada);
    }
}

// From the last row to the first: addDefineFont() ignores a key that the box already has,
// so the last of equal ones is kept.
void VCCajaDialog::GetFonts(VCMapCaja *pCaja) const
{
    // Without this, addDefineFont() would find the old keys and ignore the fonts changed in the
    // dialog.
    pCaja->m_mapDefinesFont.clear();
    for (int n = m_pFonts->m_pTabla->rowCount() - 1; n >= 0; n--)
        pCaja->addDefineFont(m_pFonts->GetFontKeyAt(n), m_pFonts->GetFontAt(n));
}
