/*
 * Builds the steps that ask for a new solution: name and server, template, names of its boxes,
 * boxes to inherit, languages and a summary. Each nextPage() picks its successor from the answers
 * so far, so the empty template goes straight to the summary, and the step for shared boxes is
 * left out when none fits. A static table describes the templates and serves the list, the name
 * fields and the pictures. Answers stay in the widgets, and a page learns those of the others
 * through the wizard. Pages emit completeStateChanged() when something that isComplete() reads has
 * changed.
 */
#include "paginassolucion.h"
#include "boxes/nombrepath.h"
#include "boxes/registry/vcmapestibador.h"
#include "boxes/vcmapcaja.h"
#include "browse/boxes/vccajaidiomastab.h"
#include "browse/boxes/vclistboxcheckcajas.h"
#include "latin1.h"
#include "model/vcgestormensajes.h"
#include "services/sessions/vcengancheclient.h"
#include "services/sessions/vcgestorenganchesclient.h"
#include "services/sessions/vcsitio.h"
#include "vcnuevasolucionwizard.h"
#include <QBoxLayout>
#include <QCheckBox>
#include <QComboBox>
#include <QGroupBox>
#include <QLabel>
#include <QLineEdit>
#include <QTreeWidget>

namespace {

// One row per template. The description is only marked for translation in the table;
// GetPlantillaDescripcion() translates it at each call, so the context given there has to be the
// class of that method.
struct FilaPlantillaSolucion
{
    char const *pszDescripcion;
    char const *pszDibujo;
    std::vector<VCMapCaja::ECajaTipo> tipos;             // types of its boxes, in the order of their names
};

// A number outside the table gives row 0, the empty template: -1 gives row 0, and 3 gives the row
// with two boxes.
FilaPlantillaSolucion const &GetFilaPlantilla(int nPlantilla)
{
    // The position of a row is the template's number, which is also the item type that the wizard
    // compares with its enum, so both have to keep the same order. A row can have three box types
    // at most, because the page for the names has three fields.
    static const FilaPlantillaSolucion aFilas[VCNuevaSolucionWizard::NumeroPlantillas] = {
        {QT_TRANSLATE_NOOP("VCNuevaSolucionPlantillasPage", "Solución vacía"), "pls_vacia", {}},
        {QT_TRANSLATE_NOOP("VCNuevaSolucionPlantillasPage", "Un proyecto de datos"), "pls_datos", {VCMapCaja::CajaDatos}},
        {QT_TRANSLATE_NOOP("VCNuevaSolucionPlantillasPage", "Un proyecto de aplicación"), "pls_app", {VCMapCaja::CajaAplicacion}},
        {QT_TRANSLATE_NOOP("VCNuevaSolucionPlantillasPage", "Un proyecto de datos y otro de aplicación"), "pls_datosapp",
         {VCMapCaja::CajaDatos, VCMapCaja::CajaAplicacion}},
    };
    return aFilas[nPlantilla >= 0 && nPlantilla < int(std::size(aFilas)) ? nPlantilla : 0];
}

constexpr int nLadoDibujoPlantilla = 128;

// Places the page's column and, beside it, a frame for the template's picture. Returns the label for the picture.
QLabel *PonJuntoADibujo(QWidget *pPagina, QLayout *pColumna)
{
    auto *pDibujo = new QLabel;
    // 128 + 16 = 144, the same for each template, so the column beside the picture doesn't move
    // when another template is selected.
    pDibujo->setFixedWidth(nLadoDibujoPlantilla + 16);
    pDibujo->setAlignment(Qt::AlignCenter);
    auto *pMarco = new QGroupBox;
    (new QVBoxLayout(pMarco))->addWidget(pDibujo);
    // The page must not have a layout yet. This one makes the page the parent of the frame and of
    // the column's widgets, which were created without a parent.
    auto *pLayout = new QHBoxLayout(pPagina);
    pLayout->addLayout(pColumna, 1);
    pLayout->addWidget(pMarco);
    return pDibujo;
}

void MuestraPlantilla(QLabel *pDibujo, int nPlantilla)
{
    QString szPath;
    VCNuevaSolucionPlantillasPage::GetMimeSourceIcos(nPlantilla, szPath);
    pDibujo->setPixmap(QIcon(szPath).pixmap(nLadoDibujoPlantilla));
}

// False: this program isn't logged in to the solution's server. Asking it would only cause errors or make the user wait.
bool EstaAlAlcance(VCSitio const *pSitio)
{
    // Null if there is no connection object for this server, hence the check below. A local
    // solution is accepted without one.
    VCEngancheClient const *pEnganche = GetGestorEnganchesClient()->GetEnganche(pSitio->m_szServidor);
    return pSitio->EsLocal() || (pEnganche && pEnganche->m_bConectado);
}
}

// The wizard creates its pages in its own constructor. A page's constructor may keep this pointer,
// but must not ask the wizard for answers, because the page that holds them may not exist yet.
VCNuevaSolucionWizardPage::VCNuevaSolucionWizardPage(VCNuevaSolucionWizard *pWizard) : VCWizardPage(pWizard), m_pWizard(pWizard)
{
}

// --- Name and place ------------------------------------------------------------------------------------------------------

VCNuevaSolucionInicioPage::VCNuevaSolucionInicioPage(VCNuevaSolucionWizard *pWizard)
    : VCNuevaSolucionWizardPage(pWizard), m_pNombre(new QLineEdit), m_pLocal(new QCheckBox(tr("Local"))),
      m_pShared(new QCheckBox(tr("Compartido"))), m_pServidor(new QComboBox)
{
    m_pServidor->setEditable(true);
    // Stays hidden and unticked until the wizard's OfreceLocal(), so without that call a server is
    // required.
    m_pLocal->hide();
    auto *pEstilos = new QGroupBox(tr("Estilos"));
    auto *pCasillas = new QVBoxLayout(pEstilos);
    pCasillas->addWidget(m_pLocal);
    pCasillas->addWidget(m_pShared);
    auto *pLayout = new QVBoxLayout(this);
    pLayout->addWidget(new QLabel(tr("Nombre:")));
    pLayout->addWidget(m_pNombre);
    pLayout->addWidget(pEstilos);
    pLayout->addWidget(new QLabel(tr("Servidor:")));
    pLayout->addWidget(m_pServidor);
    pLayout->addStretch(1);
    // isComplete() depends on the name, the server's text and the tick. The two texts announce
    // their changes directly, the tick through localCheck().
    connect(m_pNombre, &QLineEdit::textChanged, this, &VCWizardPage::completeStateChanged);
    // The name is corrected when the user leaves the field, not at each key, so that it doesn't
    // change while it is being typed.
    connect(m_pNombre, &QLineEdit::editingFinished, this, &VCNuevaSolucionInicioPage::ValidaNombre);
    connect(m_pServidor, &QComboBox::editTextChanged, this, &VCWizardPage::completeStateChanged);
    connect(m_pLocal, &QCheckBox::stateChanged, this, &VCNuevaSolucionInicioPage::localCheck);
}

void VCNuevaSolucionInicioPage::ValidaNombre()
{
    // Works on a copy and writes it back only if it differs, because setText() moves the cursor to
    // the end and clears the undo history.
    QString szNombre = m_pNombre->text();
    ValidaNombrePath(szNombre, QLatin1Char('_'));
    if (szNombre != m_pNombre->text())
        m_pNombre->setText(szNombre);
}

void VCNuevaSolucionInicioPage::localCheck(int nEstado)
{
    // The field is disabled but keeps its text, so the wizard's GetServidor() can return a server
    // while Local is ticked. Whoever reads the answers has to look at EsLocal() as well.
    m_pServidor->setEnabled(nEstado == Qt::Unchecked);
    QString szIcono;
    VCSitio::GetMimeSourceIcos(nEstado == Qt::Unchecked ? 0 : VCSitio::Local, szIcono);
    setWindowIcon(QIcon(szIcono));
    emit completeStateChanged();
}

bool VCNuevaSolucionInicioPage::isComplete()
{
    // A name made only of spaces counts as empty. With Local ticked, the server may be empty.
    return !m_pNombre->text().trimmed().isEmpty() && (m_pLocal->isChecked() || !m_pServidor->currentText().isEmpty());
}

VCWizardPage *VCNuevaSolucionInicioPage::nextPage()
{
    ValidaNombre();                                      // a click on a button may leave the focus in the field
    // The limit on the letters holds only for solutions on a server. If the name breaks it, the
    // result is null instead of a page, and the focus returns to the name so that the user can
    // correct it.
    if (m_pLocal->isChecked() || CabeEnLatin1(m_pNombre->text()))
        return m_pWizard->m_pPlantillas;
    GetGestorMensajes()->Send(tr("En un servidor, el nombre de una solución solo puede tener letras latinas."), VCGestorMensajes::Aviso, 0);
    m_pNombre->setFocus();
    return nullptr;
}

// --- Templates -----------------------------------------------------------------------------------------------------------

VCNuevaSolucionPlantillasPage::VCNuevaSolucionPlantillasPage(VCNuevaSolucionWizard *pWizard)
    : VCNuevaSolucionWizardPage(pWizard), m_pLista(new QTreeWidget)
{
    m_pLista->setHeaderHidden(true);
    m_pLista->setRootIsDecorated(false);
    // The template's number is stored as the item's type. The wizard and the slot below read it
    // from there and don't depend on the item's position.
    for (int n = 0; n < VCNuevaSolucionWizard::NumeroPlantillas; n++)
        new QTreeWidgetItem(m_pLista, {GetPlantillaDescripcion(n)}, n);
    auto *pColumna = new QVBoxLayout;
    pColumna->addWidget(new QLabel(tr("Plantillas:")));
    pColumna->addWidget(m_pLista);
    m_pDibujo = PonJuntoADibujo(this, pColumna);
    connect(m_pLista, &QTreeWidget::currentItemChanged, this, &VCNuevaSolucionPlantillasPage::onChangePlantillaSelect);
    // This selection calls the slot, which draws the first picture, so the label and the
    // connection have to exist before it. The slot works from the item because the wizard's
    // pointer to this page isn't set yet.
    m_pLista->setCurrentItem(m_pLista->topLevelItem(0));
}

QString VCNuevaSolucionPlantillasPage::GetPlantillaDescripcion(int nPlantilla)
{
    return tr(GetFilaPlantilla(nPlantilla).pszDescripcion);
}

void VCNuevaSolucionPlantillasPage::GetMimeSourceIcos(int nPlantilla, QString &szPath)
{
    szPath = QStringLiteral(":/Resources/%1.png").arg(QLatin1String(GetFilaPlantilla(nPlantilla).pszDibujo));
}

void VCNuevaSolucionPlantillasPage::onChangePlantillaSelect(QTreeWidgetItem *pItem)
{
    // Null means that no item is current. The wizard's GetPlantilla() then answers eVacia.
    if (pItem)
        MuestraPlantilla(m_pDibujo, pItem->type());
    else
        m_pDibujo->clear();
}

VCWizardPage *VCNuevaSolucionPlantillasPage::nextPage()
{
    // The empty template has no boxes, so there are no names, inherited boxes or languages to ask
    // for.
    if (m_pWizard->GetPlantilla() == VCNuevaSolucionWizard::eVacia)
        return m_pWizard->m_pFin;
    return m_pWizard->m_pCajas;
}

// --- The names of the boxes ----------------------------------------------------------------------------------------------

VCNuevaSolucionCajasPage::VCNuevaSolucionCajasPage(VCNuevaSolucionWizard *pWizard) : VCNuevaSolucionWizardPage(pWizard)
{
    auto *pColumna = new QVBoxLayout;
    // Only the position on the page is reversed. The index still follows the template's list of
    // types: with two boxes, field 0 is the data box and field 1, above it, the application box.
    for (int n = int(m_apNombres.size()) - 1; n >= 0; n--) {             // as in the picture: the box that inherits is above
        pColumna->addWidget(m_apRotulos[n] = new QLabel);
        pColumna->addWidget(m_apNombres[n] = new QLineEdit);
        connect(m_apNombres[n], &QLineEdit::textChanged, this, &VCWizardPage::completeStateChanged);
    }
    pColumna->addStretch(1);
    m_pDibujo = PonJuntoADibujo(this, pColumna);
}

void VCNuevaSolucionCajasPage::onActivatedPage()
{
    // The user may have gone back to choose another template, so the fields are adapted on each
    // activation. With one box, field 0 is shown and fields 1 and 2 are hidden. Hidden fields keep
    // their text.
    auto const &tipos = GetFilaPlantilla(m_pWizard->GetPlantilla()).tipos;
    for (size_t n = 0; n < m_apNombres.size(); n++) {
        const bool bSePide = n < tipos.size();
        m_apRotulos[n]->setVisible(bSePide);
        m_apNombres[n]->setVisible(bSePide);
        if (!bSePide)
            continue;
        QString szTipo;
        VCMapCaja::GetNombreCajaTipo(tipos[n], szTipo);
        m_apRotulos[n]->setText(tr("Nombre del proyecto: %1").arg(szTipo));
    }
    MuestraPlantilla(m_pDibujo, m_pWizard->GetPlantilla());
}

bool VCNuevaSolucionCajasPage::isComplete()
{
    // Only as many fields count as the template has boxes, so text left in a hidden field has no
    // effect. With two boxes, fields 0 and 1 need text; with none the range is empty and the
    // result is true.
    const auto fin = m_apNombres.begin() + GetFilaPlantilla(m_pWizard->GetPlantilla()).tipos.size();
    return std::none_of(m_apNombres.begin(), fin, [](QLineEdit const *pNombre) { return pNombre->text().isEmpty(); });
}

VCWizardPage *VCNuevaSolucionCajasPage::nextPage()
{
    if (m_pWizard->HayCajasShared())
        return m_pWizard->m_pCajasShared;
    return m_pWizard->m_pIdiomas;
}

// --- Boxes of shared solutions -------------------------------------------------------------------------------------------

VCNuevaSolucionCajasSharedPage::VCNuevaSolucionCajasSharedPage(VCNuevaSolucionWizard *pWizard)
    : VCNuevaSolucionWizardPage(pWizard), m_pLista(new VCListBoxCheckCajas)
{
    auto *pLayout = new QVBoxLayout(this);
    pLayout->addWidget(new QLabel(tr("Proyectos heredables de soluciones compartidas:")));
    pLayout->addWidget(m_pLista);
    // Runs once, while the wizard is being built and before there is a template. It therefore
    // collects the boxes of all shared solutions within reach and leaves the choice to
    // GetHeredables(). A server that connects later adds nothing.
    for (VCSitio *pSitio : GetEstibador()->GetSitios()) {
        if (pSitio->EsCompartida() && EstaAlAlcance(pSitio))
            GetEstibador()->LoadDirSitio(pSitio, m_aCandidatas);
    }
}

VCNuevaSolucionCajasSharedPage::~VCNuevaSolucionCajasSharedPage()
{
    // GetHeredables() hands out these same pointers, which are valid only while the page lives.
    qDeleteAll(m_aCandidatas);
}

QList<VCMapCaja *> VCNuevaSolucionCajasSharedPage::GetHeredables() const
{
    QList<VCMapCaja *> cajas;
    for (VCMapCaja *pCaja : m_aCandidatas) {
        // Data boxes are offered for any template, the others only if the template has an
        // application box. With two data boxes and one application box as candidates, the data
        // template gets 2 and the application template 3.
        if (pCaja->m_eTipoCaja == VCMapCaja::CajaDatos || m_pWizard->TienePlantillaConCajasAplicacion())
            cajas.append(pCaja);
    }
    return cajas;
}

// Called before the page is reached, and when the user goes back from it. Clears the list,
// because another template may skip this page.
void VCNuevaSolucionCajasSharedPage::resetPage()
{
    m_pLista->clear();
}

void VCNuevaSolucionCajasSharedPage::onActivatedPage()
{
    if (m_pLista->count() > 0)                           // the user came back from the next page
        return;
    // The list is empty here, on the first visit or after resetPage(), so it gets the boxes that
    // fit the current template. Without the check above, a second visit would add them again.
    for (VCMapCaja *pCaja : GetHeredables())
        m_pLista->AddCaja(pCaja);
}

VCWizardPage *VCNuevaSolucionCajasSharedPage::nextPage()
{
    return m_pWizard->m_pIdiomas;
}

// --- Languages -----------------------------------------------------------------------------------------------------------

VCNuevaSolucionIdiomasPage::VCNuevaSolucionIdiomasPage(VCNuevaSolucionWizard *pWizard)
    : VCNuevaSolucionWizardPage(pWizard), m_pIdiomas(new VCCajaIdiomasTab(tr("Idiomas:"), tr("Selección de nuevo idioma:"), this))
{
    // Set once, at construction, so leaving the page and coming back doesn't undo the user's
    // changes.
    m_pIdiomas->SetIdiomasDefault();
    auto *pLayout = new QVBoxLayout(this);
    pLayout->setContentsMargins(0, 0, 0, 0);
    pLayout->addWidget(m_pIdiomas);
}

VCWizardPage *VCNuevaSolucionIdiomasPage::nextPage()
{
    return m_pWizard->m_pFin;
}

// --- The summary ---------------------------------------------------------------------------------------------------------

VCNuevaSolucionFinPage::VCNuevaSolucionFinPage(VCNuevaSolucionWizard *pWizard)
    : VCNuevaSolucionWizardPage(pWizard), m_pSolucion(new QLabel), m_pPlantilla(new QLabel), m_pProyectos(new QLabel)
{
    auto *pColumna = new QVBoxLayout;
    for (QLabel *pRotulo : {m_pSolucion, m_pPlantilla, m_pProyectos}) {
        // The names are typed by the user. With its default format, QLabel would take a name such
        // as <b>x</b> for markup and show only the x.
        pRotulo->setTextFormat(Qt::PlainText);
        pColumna->addWidget(pRotulo);
    }
    pColumna->addStretch(1);
    m_pDibujo = PonJuntoADibujo(this, pColumna);
}

void VCNuevaSolucionFinPage::resetPage()
{
    const QString szSalto = QStringLiteral("\r\n");
    m_pSolucion->setText(tr("Pulse finalizar para crear la solución:") + szSalto + m_pWizard->GetNombre() + szSalto);
    m_pPlantilla->setText(tr("Generada con la plantilla: ") + szSalto + m_pWizard->GetPlantillaDescripcion() + szSalto);
    // Field 0 holds the data box if the template has one. The application box is then in field 1,
    // but in field 0 when it is the only box.
    const bool bDatos = m_pWizard->TienePlantillaConCajasDatos();
    QStringList aszProyectos;
    if (m_pWizard->TienePlantillaConCajasAplicacion())
        aszProyectos += tr("Nombre del proyecto de aplicación:") + szSalto
            + (bDatos ? m_pWizard->GetNombreCaja2() : m_pWizard->GetNombreCaja1());
    if (bDatos)
        aszProyectos += tr("Nombre del proyecto de datos:") + szSalto + m_pWizard->GetNombreCaja1();
    // For the empty template the list is empty, and so is the text, which also removes what an
    // earlier template left there.
    m_pProyectos->setText(aszProyectos.join(szSalto + szSalto));
    MuestraPlantilla(m_pDibujo, m_pWizard->GetPlantilla());
}
