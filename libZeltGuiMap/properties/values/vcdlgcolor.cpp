/*
 * Keeps one current colour, the background of m_pMuestra, in step with two pages: grids and
 * channel fields for a fixed colour, and a list of palette roles. Choosing a colour or a role
 * leads to cambiaColor(), which updates the sample, the fields and the grids. The result depends
 * on the page in front: getColorSelected() takes the sample from the RGB page, but a reference to
 * a role from the other. Callers go through setPaletas(), seleccionaColor(), exec() and
 * getColorSelected() in this order, as getColor() does. The custom colours are static: accept()
 * stores them, reject() empties the list.
 */
#include "vcdlgcolor.h"
#include "editornumero.h"
#include "shell/vcsettings.h"
#include "shell/widgets/vcframecolor.h"
#include "shell/widgets/vcpaletawidget.h"
#include <QColorDialog>
#include <QComboBox>
#include <QEvent>
#include <QFocusFrame>
#include <QFormLayout>
#include <QGroupBox>
#include <QLabel>
#include <QPushButton>
#include <QRadioButton>
#include <QStackedLayout>
#include <QTreeWidget>

// The constructor reads this list anew from the settings, so opening a dialog drops changes that
// weren't saved. The custom grid holds its address.
QList<QColor> VCDlgColor::m_aColoresPersonalizados;

QIcon GetIconoColor(QColor const &color, int nLado)
{
    QPixmap muestra(nLado, nLado);
    muestra.fill(color);
    return muestra;
}

// The order matters: the grids are built on the colour lists, and filling the combo box at the end
// already selects a role and so runs cambiaColor(), which needs all controls and the first colour
// of two lists.
VCDlgColor::VCDlgColor(QWidget *pParent, Qt::WindowFlags flags) : VCDialog(tr("Elección de color"), pParent, QString(), flags)
{
    rellenaColoresSistema();
    rellenaColoresTipicos();
    rellenaPaletasSistema();
    LoadCustomColors();
    construyeControles();
    setPaletasSistema();
}

int VCDlgColor::getColor(VCColor &color, QWidget *pParent, VCGestorPaletas const *pPaletas, QList<QColor> *pPersonalizados)
{
    VCDlgColor dlg(pParent);
    if (pPersonalizados) {
        m_aColoresPersonalizados = *pPersonalizados;
        // The constructor has built the grid from the stored colours, so it must be rebuilt for
        // the caller's list.
        dlg.m_pPersonalizados->creaGridWithItems();
    }
    // The palettes come before the colour, because seleccionaColor() looks up its palette among
    // them and would otherwise show the colour as plain RGB.
    dlg.setPaletas(pPaletas);
    dlg.seleccionaColor(color);
    if (dlg.exec() != Accepted)
        return Rejected;
    if (pPersonalizados)
        *pPersonalizados = m_aColoresPersonalizados;
    dlg.getColorSelected(color);
    return Accepted;
}

// --- Building ------------------------------------------------------------------------------------------------------------

void VCDlgColor::rellenaColoresSistema()
{
    m_aColoresSistema = {
        {0, 0, 0},       {128, 0, 0},     {0, 128, 0},     {128, 128, 0},
        {0, 0, 128},     {128, 0, 128},   {0, 128, 128},   {192, 192, 192},
        {192, 220, 192}, {166, 202, 240}, {255, 251, 240}, {160, 160, 164},
        {128, 128, 128}, {255, 0, 0},     {0, 255, 0},     {255, 255, 0},
        {0, 0, 255},     {255, 0, 255},   {0, 255, 255},   {255, 255, 255},
    };
}

void VCDlgColor::rellenaColoresTipicos()
{
    m_aColoresTipicos = {
        {96, 88, 72},    {144, 128, 112}, {200, 192, 184}, {216, 208, 200},
        {48, 88, 112},   {88, 128, 152},  {160, 184, 200}, {208, 220, 224},
        {112, 56, 72},   {160, 96, 112},  {208, 176, 184}, {232, 216, 224},
        {48, 88, 80},    {88, 128, 120},  {144, 176, 168}, {200, 216, 216},
        {150, 128, 32},  {200, 168, 72},  {232, 216, 176}, {240, 236, 216},
        {72, 144, 136},  {136, 192, 184}, {160, 208, 200}, {192, 240, 232},
        {255, 255, 164}, {255, 255, 192}, {255, 255, 232}, {213, 213, 213},
    };
}

void VCDlgColor::rellenaPaletasSistema()
{
    // The three palettes are default ones that differ only in their current group.
    // QPalette::color(role) reads from that group, so the rest of the code needs no group
    // argument.
    QMap<QString, QPalette> &paletas = m_paletasSistema.m_mapPaletas;
    paletas[tr("Paleta del sistema (colores activos)")].setCurrentColorGroup(QPalette::Active);
    paletas[tr("Paleta del sistema (colores inactivos)")].setCurrentColorGroup(QPalette::Inactive);
    paletas[tr("Paleta del sistema (colores deshabilitados)")].setCurrentColorGroup(QPalette::Disabled);
}

void VCDlgColor::construyeControles()
{
    resetSpacingMargins();
    // The dialog keeps the size that its layout asks for, so the user can't resize it.
    m_pMainLayout->setSizeConstraint(QLayout::SetFixedSize);
    m_pMainLayout->addLayout(CreaCabecera());
    m_pMainLayout->addSpacing(6);
    m_pPaginas = new QStackedLayout;
    m_pMainLayout->addLayout(m_pPaginas);
    // The pages must be added in the order of EPagina, whose values are used as page indexes.
    // CreaPaginaPaletas() also needs m_pTipicos, which CreaPaginaRGB() creates.
    m_pPaginas->addWidget(CreaPaginaRGB());
    m_pPaginas->addWidget(CreaPaginaPaletas());
    AddBotonesAceptarCancelar();
    m_pLayoutBotones->setContentsMargins(0, 6, 0, 0);
}

QLayout *VCDlgColor::CreaCabecera()
{
    auto *pModo = new QGroupBox(tr("Modo"));
    auto *pModos = new QVBoxLayout(pModo);
    pModos->addWidget(m_pModoRGB = new QRadioButton(tr("RGB")));
    pModos->addWidget(m_pModoPaletas = new QRadioButton(tr("Paletas")));
    // Checked before the signals are connected: muestraModoRGB() would use m_pPaginas and the
    // channel fields, which don't exist yet.
    m_pModoRGB->setChecked(true);
    connect(m_pModoRGB, &QRadioButton::toggled, this, &VCDlgColor::muestraModoRGB);
    connect(m_pModoPaletas, &QRadioButton::toggled, this, &VCDlgColor::muestraModoPaletas);

    auto *pCanales = new QFormLayout;
    pCanales->setLabelAlignment(Qt::AlignRight);
    const auto canal = [this, pCanales](QString const &szTitulo, void (VCDlgColor::*cambia)(int)) {
        auto *pCanal = new VEditorEntero;
        pCanal->setRange(0, 255);
        pCanales->addRow(szTitulo, pCanal);
        connect(pCanal, qOverload<int>(&QSpinBox::valueChanged), this, cambia);
        return pCanal;
    };
    m_pRojo = canal(tr("Rojo:"), &VCDlgColor::cambiaSpinRojo);
    m_pVerde = canal(tr("Verde:"), &VCDlgColor::cambiaSpinVerde);
    m_pAzul = canal(tr("Azul:"), &VCDlgColor::cambiaSpinAzul);

    auto *pCabecera = new QHBoxLayout;
    pCabecera->setSpacing(12);
    pCabecera->addWidget(pModo);
    pCabecera->addWidget(m_pMuestra = new VCFrameColor, 1);
    pCabecera->addLayout(pCanales);
    return pCabecera;
}

VCPaletaWidget *VCDlgColor::CreaRejilla(QList<QColor> *pColores, int nColumnas, int nFilas)
{
    // Has no parent yet; the layout of the page gives it one.
    auto *pRejilla = new VCPaletaWidget(pColores, nullptr, false, true);
    pRejilla->setVertical(nColumnas);
    pRejilla->setHorizontal(nFilas);
    pRejilla->installEventFilter(this);
    connect(pRejilla, &VCPaletaWidget::colorSelected, this, &VCDlgColor::cambiaColor);
    // Moving the focus within a grid is enough to change the current colour.
    connect(pRejilla, &VCPaletaWidget::colorFoco, this, &VCDlgColor::cambiaColor);
    return pRejilla;
}

QWidget *VCDlgColor::CreaPaginaRGB()
{
    auto *pPagina = new QWidget;
    auto *pColumnas = new QHBoxLayout(pPagina);
    pColumnas->setContentsMargins(2, 2, 2, 2);               // room for the focus frame
    pColumnas->setSpacing(12);
    const auto columna = [pColumnas](QString const &szTitulo, QWidget *pRejilla, QList<QWidget *> const &botones) {
        auto *pColumna = new QVBoxLayout;
        auto *pBotones = new QHBoxLayout;
        pColumnas->addLayout(pColumna);
        pColumna->setSpacing(6);
        pColumna->addWidget(new QLabel(szTitulo), 0, Qt::AlignHCenter);
        pColumna->addWidget(pRejilla, 0, Qt::AlignHCenter);
        pColumna->addLayout(pBotones);
        pColumna->addStretch();
        for (QWidget *pBoton : botones)
            pBotones->addWidget(pBoton);
    };
    const auto boton = [this](QString const &szTexto, void (VCDlgColor::*ejecuta)()) {
        auto *pBoton = new QPushButton(szTexto);
        connect(pBoton, &QPushButton::clicked, this, ejecuta);
        return pBoton;
    };
    // The sizes fit the lists: 4 columns by 5 rows for the 20 system colours, 4 by 7 for the 28
    // typical ones. The custom grid is laid out as 8 by 5.
    m_pSistema = CreaRejilla(&m_aColoresSistema, 4, 5);
    m_pTipicos = CreaRejilla(&m_aColoresTipicos, 4, 7);
    m_pPersonalizados = CreaRejilla(&m_aColoresPersonalizados, 8, 5);
    columna(tr("Sistema"), m_pSistema, {boton(tr("Otros..."), &VCDlgColor::eligeColor)});
    columna(tr("Típicos"), m_pTipicos, {});
    columna(tr("Personalizados"), m_pPersonalizados, {boton(tr("Añadir color"), &VCDlgColor::insertaColorPersonalizados),
                                                      boton(tr("Eliminar color"), &VCDlgColor::eliminaColorPersonalizados)});
    return pPagina;
}

QWidget *VCDlgColor::CreaPaginaPaletas()
{
    auto *pPagina = new QWidget;
    auto *pFilas = new QFormLayout(pPagina);
    pFilas->setContentsMargins(0, 0, 0, 0);
    pFilas->addRow(tr("Paleta:"), m_pComboPaletas = new QComboBox);
    pFilas->addRow(m_pRoles = new QTreeWidget);
    m_pRoles->setHeaderLabel(tr("Colores:"));
    m_pRoles->setRootIsDecorated(false);
    // The stacked layout is as high as its highest page, so the list of roles scrolls instead of
    // making the dialog higher.
    m_pRoles->setMaximumHeight(m_pTipicos->sizeHint().height());
    connect(m_pComboPaletas, qOverload<int>(&QComboBox::currentIndexChanged), this, &VCDlgColor::onChangePaleta);
    connect(m_pRoles, &QTreeWidget::itemSelectionChanged, this, &VCDlgColor::onSelectionChangedPaleta);
    return pPagina;
}

bool VCDlgColor::eventFilter(QObject *pObjeto, QEvent *pEvento)
{
    auto *pRejilla = qobject_cast<VCPaletaWidget *>(pObjeto);
    if (pRejilla && (pEvento->type() == QEvent::FocusIn || pEvento->type() == QEvent::FocusOut)) {
        // One frame serves all three grids. It is created when a grid first gets or loses the
        // focus, and a null widget hides it.
        if (!m_pMarcoFoco)
            m_pMarcoFoco = new QFocusFrame(this);
        m_pMarcoFoco->setWidget(pEvento->type() == QEvent::FocusIn ? pRejilla : nullptr);
    }
    return VCDialog::eventFilter(pObjeto, pEvento);
}

// --- The colour ----------------------------------------------------------------------------------------------------------

void VCDlgColor::seleccionaColor(VCColor const &color)
{
    // An empty key means a fixed colour, or a palette that isn't offered here; both are shown as
    // RGB.
    const QString szPaleta = GetClavePaleta(color);
    (szPaleta.isEmpty() ? m_pModoRGB : m_pModoPaletas)->setChecked(true);
    if (szPaleta.isEmpty())
        return cambiaColor(color.getColor(QPalette::Active));
    // Changing the index refills the tree through onChangePaleta(), so the role can be selected
    // only afterwards.
    m_pComboPaletas->setCurrentIndex(m_pComboPaletas->findData(szPaleta));
    seleccionaColorRole(QPalette::ColorRole(color.m_nRol));
}

// On the palette page, the colour stays untouched if there is no palette or no current row.
void VCDlgColor::getColorSelected(VCColor &color) const
{
    const int nPaleta = m_pComboPaletas->currentIndex();
    if (m_pPaginas->currentIndex() == ePaginaRGB) {
        color = m_pMuestra->getColorFondo();
    } else if (GetPaleta(nPaleta) && m_pRoles->currentItem()) {
        color = VCColor(GetRolActual());
        if (EsPaletaSistema(nPaleta)) {
            // A system palette is recorded by its group, not by its translated title;
            // GetClavePaleta() finds the title again from the group.
            color.m_nGrupo = GetPaleta(nPaleta)->currentColorGroup();
        } else {
            color.m_nTipo = VCColor::RolPaleta;
            color.m_valor = m_pComboPaletas->currentData();
        }
    }
}

void VCDlgColor::cambiaColor(QColor const &color)
{
    // QColor compares the colour model too, so an HSV colour wouldn't match an equal RGB one in
    // the lists.
    const QColor rgb = color.toRgb();
    m_pMuestra->setColorFondo(rgb);
    for (auto const &[pCanal, nValor] : {std::pair(m_pRojo, rgb.red()), {m_pVerde, rgb.green()}, {m_pAzul, rgb.blue()}}) {
        // Without the blocker, setting red would run cambiaSpinRojo() and thus this method again,
        // before green and blue are up to date.
        const QSignalBlocker callado(pCanal);
        if (pCanal->value() != nValor)                       // the user may be typing in this field
            pCanal->setValue(nValor);
    }
    // If the colour isn't in the list, the focus goes to the first one; for the system colours
    // that is black.
    if (!m_pSistema->setFocoEnColor(rgb))
        m_pSistema->setFocoEnColor(m_aColoresSistema.first());
    if (!m_pTipicos->setFocoEnColor(rgb))
        m_pTipicos->setFocoEnColor(m_aColoresTipicos.first());
    // This list can be empty, so there may be no first colour to fall back on.
    if (m_aColoresPersonalizados.contains(rgb))
        m_pPersonalizados->setFocoEnColor(rgb);
}

void VCDlgColor::CambiaCanal(void (QColor::*pon)(int), int nValor)
{
    // Starts from the sample, not from the three fields, which hold no alpha. With {10, 20, 30},
    // setGreen and 200 give {10, 200, 30}.
    QColor color = m_pMuestra->getColorFondo();
    (color.*pon)(nValor);
    cambiaColor(color);
}

void VCDlgColor::eligeColor()
{
    const QColor color = QColorDialog::getColor(m_pMuestra->getColorFondo(), this, QString(), QColorDialog::ShowAlphaChannel);
    // A cancelled QColorDialog returns an invalid colour.
    if (color.isValid())
        cambiaColor(color);
}

void VCDlgColor::MuestraPagina(EPagina ePagina)
{
    m_pPaginas->setCurrentIndex(ePagina);
    // The fields are disabled on the palette page, but cambiaColor() goes on showing the channels
    // of the chosen role in them.
    for (QSpinBox *pCanal : {m_pRojo, m_pVerde, m_pAzul})
        pCanal->setEnabled(ePagina == ePaginaRGB);
}

void VCDlgColor::muestraModoRGB(bool bMostrar)
{
    // A change of mode toggles both radio buttons; only the one that becomes checked switches the
    // page.
    if (bMostrar)
        MuestraPagina(ePaginaRGB);
}

void VCDlgColor::muestraModoPaletas(bool bMostrar)
{
    if (!bMostrar)
        return;
    MuestraPagina(ePaginaPaletas);
    // Replaces the RGB colour in the sample by that of the selected role, which is what
    // getColorSelected() would return now.
    onSelectionChangedPaleta();
}

// --- Palettes ------------------------------------------------------------------------------------------------------------

void VCDlgColor::rellenaComboPaletas(VCGestorPaletas const &paletas)
{
    // The key goes into the item data, since GetPaleta() and findData() search by key, not by the
    // text shown.
    for (QString const &szClave : paletas.m_mapPaletas.keys())
        m_pComboPaletas->addItem(VCGestorPaletas::GetDescripcionPaleta(szClave), szClave);
}

void VCDlgColor::setPaletasSistema()
{
    m_pComboPaletas->clear();
    rellenaComboPaletas(m_paletasSistema);
}

void VCDlgColor::setPaletas(VCGestorPaletas const *pPaletas)
{
    m_pPaletas = pPaletas;
    // Removes from the end down to the system palettes: of five entries, 4 and 3 go and 0 to 2
    // stay. An empty box also ends the loop, as -1 counts as a system index.
    while (!EsPaletaSistema(m_pComboPaletas->count() - 1))
        m_pComboPaletas->removeItem(m_pComboPaletas->count() - 1);
    if (pPaletas)
        rellenaComboPaletas(*pPaletas);
}

QPalette const *VCDlgColor::GetPaleta(int nIndex) const
{
    // Goes by position, so the system palettes must stay first in the combo box. The others are
    // read through the caller's pointer, which must remain valid while the dialog is in use.
    VCGestorPaletas const *pPaletas = EsPaletaSistema(nIndex) ? &m_paletasSistema : m_pPaletas;
    return pPaletas ? pPaletas->getPaleta(m_pComboPaletas->itemData(nIndex).toString()) : nullptr;
}

QString VCDlgColor::GetClavePaleta(VCColor const &color) const
{
    if (color.m_nTipo != VCColor::RolAplicacion)
        return m_pPaletas && m_pPaletas->getPaleta(color.getDefine()) ? color.getDefine() : QString();
    QMap<QString, QPalette> const &paletas = m_paletasSistema.m_mapPaletas;
    // Iterating over a QMap gives its values, hence the palette as argument; the key comes from
    // the iterator.
    const auto it = std::find_if(paletas.begin(), paletas.end(), [&color](QPalette const &paleta) {
        return paleta.currentColorGroup() == color.m_nGrupo;
    });
    return it == paletas.end() ? QString() : it.key();
}

// Row n of the tree is role n.
QPalette::ColorRole VCDlgColor::GetRolActual() const
{
    // Without a current row the index is -1, which becomes role 0, WindowText.
    return QPalette::ColorRole(qMax(0, m_pRoles->currentIndex().row()));
}

void VCDlgColor::seleccionaColorRole(QPalette::ColorRole eRol)
{
    // The item is null if the tree has no such row, for instance while it is empty.
    if (QTreeWidgetItem *pFila = m_pRoles->topLevelItem(eRol))
        m_pRoles->setCurrentItem(pFila, 0, QItemSelectionModel::ClearAndSelect);
}

void VCDlgColor::onChangePaleta(int nIndex)
{
    // Read before clear(), which loses the current row; this way the same role stays selected in
    // the new palette.
    const QPalette::ColorRole eElegido = GetRolActual();
    m_pRoles->clear();
    QPalette const *pPaleta = GetPaleta(nIndex);
    // No role may be skipped, or rows and roles would no longer match: ToolTipBase, for example,
    // is role 18 and must be in row 18.
    for (int nRol = 0; pPaleta && nRol <= QPalette::ToolTipText; nRol++) {
        auto *pFila = new QTreeWidgetItem(m_pRoles, {VCGestorPaletas::getDescripcionColorRole(QPalette::ColorRole(nRol))});
        pFila->setIcon(0, GetIconoColor(pPaleta->color(QPalette::ColorRole(nRol)), 16));
    }
    seleccionaColorRole(eElegido);
}

void VCDlgColor::onSelectionChangedPaleta()
{
    QPalette const *pPaleta = GetPaleta(m_pComboPaletas->currentIndex());
    const QList<QTreeWidgetItem *> elegidas = m_pRoles->selectedItems();
    // Nothing is selected while the tree is being refilled; the current colour then stays as it
    // is.
    if (pPaleta && !elegidas.isEmpty())
        cambiaColor(pPaleta->color(QPalette::ColorRole(m_pRoles->indexOfTopLevelItem(elegidas.first()))));
}

// --- Custom colours ------------------------------------------------------------------------------------------------------

void VCDlgColor::insertaColorPersonalizados()
{
    m_pPersonalizados->addColor(m_pMuestra->getColorFondo());
    // Searches the custom list again, now with the new colour in it, and so moves the focus there.
    cambiaColor(m_pMuestra->getColorFondo());
}

void VCDlgColor::eliminaColorPersonalizados()
{
    m_pPersonalizados->removeColorItem(m_pPersonalizados->getItemSelected());
}

QList<QColor> const &VCDlgColor::getCustomColorList()
{
    // Empty stands for not loaded. The result refers to the shared list itself, so a caller that
    // keeps the reference sees later edits, and an empty list after a cancel.
    if (m_aColoresPersonalizados.isEmpty())
        LoadCustomColors();
    return m_aColoresPersonalizados;
}

void VCDlgColor::LoadCustomColors()
{
    // Without this, each new dialog would append the stored colours once more.
    m_aColoresPersonalizados.clear();
    for (QVariant const &color : VCSettings(QStringLiteral("Colors")).value(QStringLiteral("CustomColors")).toList())
        m_aColoresPersonalizados.append(color.value<QColor>());
}

void VCDlgColor::SaveCustomColors()
{
    // Each colour is stored as a QVariant holding a QColor, the form that LoadCustomColors() reads
    // back.
    const QVariantList colores(m_aColoresPersonalizados.cbegin(), m_aColoresPersonalizados.cend());
    VCSettings(QStringLiteral("Colors")).setValue(QStringLiteral("CustomColors"), colores);
}

void VCDlgColor::accept()
{
    SaveCustomColors();
    VCDialog::accept();
}

void VCDlgColor::reject()
{
    m_aColoresPersonalizados.clear();                        // getCustomColorList() then reads the stored ones again
    VCDialog::reject();
}
