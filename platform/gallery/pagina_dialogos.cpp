/*
 * Builds a gallery page in which sample dialogs sit side by side as ordinary widgets.
 * CreaPaginaDialogos creates a plain dialog, a wizard made of linked pages and a wizard that makes
 * its pages by number, then puts each one in a frame of its grid. The static object at the end
 * hands the title and the builder function to the gallery.
 */
#include "galeria.h"
#include "shell/wizards/vccomplexwizard.h"
#include "shell/windows/vcheaderbox.h"
#include "shell/widgets/vclabeltexticon.h"
#include "shell/wizards/vcsimplewizard.h"
#include "shell/wizards/vcwizardpage.h"
#include <QFormLayout>
#include <QGridLayout>
#include <QLineEdit>
#include <QVBoxLayout>

namespace {
struct VCDialogoEjemplo : VCDialog
{
    VCDialogoEjemplo() : VCDialog(Texto("Impresoras lógicas"), nullptr)
    {
        auto *pForm = new QFormLayout;
        pForm->setContentsMargins(20, 15, 20, 5);
        pForm->setSpacing(8);
        pForm->addRow(Texto("Nombre"), new QLineEdit(Texto("Facturas")));
        pForm->addRow(Texto("Impresora"), new QLineEdit("HP-2"));
        AseguraMainLayout();
        m_pMainLayout->addLayout(pForm);
        m_pMainLayout->addStretch();
        SetHeaderBox(new VCHeaderBox(Qt::white, QColor(0x2f6fde), Texto("Impresoras lógicas"), 1.6,
                                     Texto("Elija la impresora de cada documento"), true));
        AddBotonesAceptarCancelar();
    }
};

struct VCPaginaTabla : VCWizardPage
{
    // A null pSiguiente marks the last page: nextPage() then returns null and isLastPage() true,
    // so the chain must be built from its end.
    VCPaginaTabla(QWidget *pParent, VCWizardPage *pSiguiente) : VCWizardPage(pParent), m_pSiguiente(pSiguiente)
    {
        auto *pForm = new QFormLayout(this);
        pForm->setContentsMargins(20, 15, 20, 5);
        auto *pNombre = new QLineEdit("CLIENTES");
        pForm->addRow(Texto("Nombre"), pNombre);
        pForm->addRow(Texto("Campos"), new QLineEdit("12"));
        // The signal is sent only on later changes, so m_bCompleta starts as true to agree with
        // the text already in the field. Clearing the name makes the page incomplete.
        connect(pNombre, &QLineEdit::textChanged, this, [this, pNombre] {
            m_bCompleta = !pNombre->text().isEmpty();
            emit completeStateChanged();
        });
    }
    VCWizardPage *nextPage() override { return m_pSiguiente; }
    bool isLastPage() override { return !m_pSiguiente; }
    bool isComplete() override { return m_bCompleta; }
    VCWizardPage *m_pSiguiente;
    bool m_bCompleta = true;
};

struct VCAsistentePasos : VCSimpleWizard
{
    VCAsistentePasos() : VCSimpleWizard(nullptr)
    {
        titulo = Texto("Nueva rejilla");
        mostrarPaso = true;
        SetTextoHeaderBox(titulo);
        setNumPages(2);
        // Runs last, once title and page count are set. In this constructor body a virtual
        // createPage() call already resolves to the override below, which it would not do from the
        // base constructor.
        nextButtonClicked();
    }
    // The page number is ignored, so each page gets the same content. The widget has no parent yet
    // and the caller must take it.
    QWidget *createPage(int) override
    {
        auto *pPagina = new QWidget;
        auto *pLayout = new QVBoxLayout(pPagina);
        pLayout->setContentsMargins(20, 15, 20, 5);
        auto *pFin = new VCLabelTextIcon;
        pFin->setIcono(QPixmap(":/Resources/mo_rejilla_m.png"));
        pFin->setTexto(Texto("Se creará la rejilla CLIENTES"));
        pFin->setBold(true);
        pLayout->addWidget(pFin);
        pLayout->addStretch();
        return pPagina;
    }
};
}

// The dialogs stand in the page as if they were open.
static QWidget *CreaPaginaDialogos()
{
    auto *pPagina = new QWidget;
    auto *pLayout = new QGridLayout(pPagina);
    auto *pAsistente = new VCComplexWizard(nullptr, Texto("Nueva tabla"), QString());
    pAsistente->SetTextoHeaderBox(Texto("Nueva tabla"));
    // The inner page is created first, with no successor, and becomes the last one; the outer page
    // points to it and comes first.
    pAsistente->setFirstPage(new VCPaginaTabla(pAsistente, new VCPaginaTabla(pAsistente, nullptr)));
    int nPosicion = 0;
    // The casts give the list a single element type, without which the loop could not deduce it.
    for (QDialog *pDialogo : {static_cast<QDialog *>(new VCDialogoEjemplo), static_cast<QDialog *>(pAsistente), static_cast<QDialog *>(new VCAsistentePasos)}) {
        auto *pMarco = new QFrame;
        pMarco->setFrameShape(QFrame::StyledPanel);
        // Clears the dialog's window type, so that it becomes a child of the frame and not a
        // window of its own.
        pDialogo->setWindowFlags(Qt::Widget);
        auto *pDentro = new QVBoxLayout(pMarco);
        pDentro->setContentsMargins(0, 0, 0, 0);
        pDentro->addWidget(pDialogo);
        // Two columns: positions 0, 1 and 2 land in cells (0,0), (0,1) and (1,0).
        pLayout->addWidget(pMarco, nPosicion / 2, nPosicion % 2);
        nPosicion++;
    }
    return pPagina;
}

// Constructed during static initialisation, before a QApplication exists, hence a function pointer
// instead of a finished widget. QT_TRANSLATE_NOOP only marks the title for translation and leaves
// the literal unchanged.
static const VCPaginaGaleria paginaDialogos(11, QT_TRANSLATE_NOOP("Galeria", "Diálogos y asistentes"), CreaPaginaDialogos);
