/*
 * Lets the user edit a folder's title, colour and icon without touching the folder until accept,
 * which writes the values that differ. InitControls creates the widgets and fills them from the
 * folder; InitView places them in the layout, so it must run second. m_color follows the colour
 * editor through its signal and is the value that accept stores.
 */
#include "vcdlgproyectocarpetapropiedades.h"
#include "boxes/vcmapcaja.h"
#include "browse/pickers/filasselector.h"
#include "editviews/base/vcundocommandproyecto.h"
#include "properties/values/vceditbrowsercolor.h"
#include "shell/vcmainwindowmap.h"
#include <QBoxLayout>
#include <QLabel>
#include <QListWidget>
#include <QPushButton>
#include <optional>

static constexpr int nNumeroIconosCarpeta = 39;

VCDlgProyectoCarpetaPropiedades::VCDlgProyectoCarpetaPropiedades(QWidget *pParent, VCProyectoCarpeta *pCarpeta, VCMapCaja *pCaja)
    : VCDialog(tr("Propiedades de carpeta"), pParent), m_pCarpeta(pCarpeta), m_pCaja(pCaja), m_color(pCarpeta->m_color)
{
    InitControls();
    InitView();
}

void VCDlgProyectoCarpetaPropiedades::InitControls()
{
    using Dialogo = VCDlgProyectoCarpetaPropiedades;
    m_pNombre = new QLineEdit(m_pCarpeta->m_szTitulo);
    m_pNombre->selectAll();
    m_pColor = new VCEditBrowserColor;
    m_pColor->SetColor(m_color);
    m_pQuitarColor = new QPushButton(tr("&Quitar color"));
    m_pIconos = new QListWidget;
    // Row n shows icon n, which is why setCurrentRow can take m_nIcono as it is. The number is
    // also kept in the item, where accept reads it.
    for (int n = 0; n < nNumeroIconosCarpeta; n++) {
        QString szIcono, szTitulo;
        VCProyectoCarpeta::GetMimeSourceIcos(n, szIcono);
        VCProyectoCarpeta::GetTituloIcono(n, szTitulo);
        (new QListWidgetItem(FilasSelector::Icono(szIcono), szTitulo, m_pIconos))->setData(Qt::UserRole, n);
    }
    m_pIconos->setCurrentRow(m_pCarpeta->m_nIcono);
    connect(m_pColor, &VCEditBrowserColor::colorSelected, this, qOverload<VCColor const &>(&Dialogo::OnCambiaColor));
    // qOverload<>() picks the OnCambiaColor without arguments, the one that resets the colour.
    connect(m_pQuitarColor, &QPushButton::clicked, this, qOverload<>(&Dialogo::OnCambiaColor));
    connect(m_pIconos, &QListWidget::itemDoubleClicked, this, &Dialogo::accept);
}

void VCDlgProyectoCarpetaPropiedades::InitView()
{
    auto *pFilaColor = new QHBoxLayout;
    pFilaColor->addWidget(m_pColor, 1);
    pFilaColor->addWidget(m_pQuitarColor);
    auto *pLayout = new QVBoxLayout;
    pLayout->setSpacing(5);
    pLayout->setContentsMargins(10, 15, 10, 10);
    pLayout->addWidget(new QLabel(tr("Nombre de la carpeta")));
    pLayout->addWidget(m_pNombre);
    pLayout->addSpacing(7);
    pLayout->addWidget(new QLabel(tr("Selección de color del texto")));
    pLayout->addLayout(pFilaColor);
    pLayout->addSpacing(7);
    pLayout->addWidget(new QLabel(tr("Icono de la carpeta")));
    pLayout->addWidget(m_pIconos);
    AseguraMainLayout();
    m_pMainLayout->addLayout(pLayout);
    AddBotonesAceptarCancelar();
    m_pNombre->setFocus();
}

void VCDlgProyectoCarpetaPropiedades::OnCambiaColor()
{
    // Removing the colour means black; there is no separate value for no colour. The editor is set
    // as well, so that it shows what accept will store.
    m_color = QColor(Qt::black);
    m_pColor->SetColor(m_color);
}

void VCDlgProyectoCarpetaPropiedades::accept()
{
    if (!m_pCaja->m_bBloqueada)
        return reject();
    auto const *pVentana = qobject_cast<VCMainWindowMap *>(GetMainWindow());
    // Declared outside the if so that the step lives until the method returns and spans all three
    // writes. Without a project undo stack it stays empty, and the folder is changed with no undo
    // step.
    std::optional<VCUndoStacker> paso;
    if (pVentana && pVentana->m_pUndoStackProyecto)
        paso.emplace(pVentana->m_pUndoStackProyecto, new VCUndoCommandProyecto(m_pCaja, VCUndoCommandProyecto::eModificarCarpeta));
    // Writes a value and marks the box as modified only if the value differs, so equal values
    // leave both alone.
    const auto pon = [this](auto &miembro, auto const &valor) {
        if (miembro == valor)
            return;
        miembro = valor;
        m_pCaja->SetModified();
    };
    QListWidgetItem const *pIcono = m_pIconos->currentItem();
    // An emptied name is replaced by the title of the chosen icon. If no icon is current either,
    // the title becomes empty.
    pon(m_pCarpeta->m_szTitulo, m_pNombre->text().isEmpty() && pIcono ? pIcono->text() : m_pNombre->text());
    // The folder gets the colour that m_color yields for the Active palette group, not the VCColor
    // itself.
    pon(m_pCarpeta->m_color, m_color.getColor(QPalette::Active));
    // Without a current row the folder keeps its icon.
    if (pIcono)
        pon(m_pCarpeta->m_nIcono, quint16(pIcono->data(Qt::UserRole).toUInt()));
    QDialog::accept();
}
