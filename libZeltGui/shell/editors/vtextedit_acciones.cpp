/*
 * Builds the actions, offers them in the context menu of the text and in the toolbars, and
 * controls which are visible or enabled. CreaAcciones() makes each action once, and CreaMenu() and
 * CreaToolBars() add the same objects, so one setEnabled(), setChecked() or setVisible() changes
 * both places. The style, alignment and list actions also sit in groups, which let VerGrupo() hide
 * a set as a whole. m_bVerToolBars holds back the showing of toolbars, not of menu entries.
 */
#include "vtextedit.h"
#include "vctextedit.h"
#include <QActionGroup>
#include <QFontComboBox>
#include <QFontDatabase>
#include <QFontInfo>
#include <QGuiApplication>
#include <QToolBar>

void VTextEdit::CreaAcciones()
{
    // The groups are made before the table, whose rows copy these pointers.
    m_pGrupoEstilo = new QActionGroup(this);
    // Bold, italic and underline may be on together.
    m_pGrupoEstilo->setExclusive(false);
    m_pGrupoAlineacion = new QActionGroup(this);
    m_pGrupoLista = new QActionGroup(this);
    m_pGrupoLista->setExclusionPolicy(QActionGroup::ExclusionPolicy::ExclusiveOptional);   // a second click ends the list

    // pAccion is a reference to the member, so the loop below fills m_pDeshacer and the others
    // although the rows are const.
    struct {
        QAction *&pAccion;
        QString szTexto;
        char const *pszIcono;
        QKeySequence tecla;
        QActionGroup *pGrupo;                 // null: not checkable
    } const filas[] = {
        {m_pDeshacer, tr("&Deshacer"), "tg_deshacer", QKeySequence::Undo, nullptr},
        {m_pRehacer, tr("&Rehacer"), "tg_rehacer", QKeySequence::Redo, nullptr},
        {m_pCortar, tr("Cor&tar"), "tg_cortar", QKeySequence::Cut, nullptr},
        {m_pCopiar, tr("&Copiar"), "tg_copiar", QKeySequence::Copy, nullptr},
        {m_pPegar, tr("&Pegar"), "tg_pegar", QKeySequence::Paste, nullptr},
        {m_pNegrita, tr("&Negrita"), "tt_negrita", Qt::CTRL + Qt::Key_B, m_pGrupoEstilo},
        {m_pCursiva, tr("&Cursiva"), "tt_italica", Qt::CTRL + Qt::Key_I, m_pGrupoEstilo},
        {m_pSubrayado, tr("&Subrayado"), "tt_subrayado", Qt::CTRL + Qt::Key_U, m_pGrupoEstilo},
        {m_pColor, tr("&Color..."), nullptr, QKeySequence(), m_pGrupoEstilo},
        {m_pIzquierda, tr("Iz&quierda"), "tt_alin_izq", Qt::CTRL + Qt::Key_Q, m_pGrupoAlineacion},
        {m_pCentro, tr("C&entro"), "tt_alin_cen", Qt::CTRL + Qt::Key_E, m_pGrupoAlineacion},
        {m_pDerecha, tr("&Derecha"), "tt_alin_dch", Qt::CTRL + Qt::Key_D, m_pGrupoAlineacion},
        {m_pJustificado, tr("&Justificado"), "tt_justificado", Qt::CTRL + Qt::Key_J, m_pGrupoAlineacion},
        {m_pNumeracion, tr("&Numeración"), "tt_numeracion", Qt::CTRL + Qt::Key_N, m_pGrupoLista},
        {m_pVinetas, tr("&Viñetas"), "tt_vineta", Qt::CTRL + Qt::Key_V, m_pGrupoLista},
    };
    const QList<QKeySequence> pegar = QKeySequence::keyBindings(QKeySequence::Paste);
    for (auto const &fila : filas) {
        fila.pAccion = new QAction(fila.szTexto, this);
        if (fila.pszIcono)
            fila.pAccion->setIcon(QIcon(QStringLiteral(":/Resources/%1.png").arg(QLatin1String(fila.pszIcono))));
        // The bullet row names Ctrl+V too. Where that is a paste key, the bullet action gets no
        // shortcut, since Qt treats one key on two actions as ambiguous and triggers neither.
        if (!fila.pGrupo || !pegar.contains(fila.tecla))         // Ctrl+V is for pasting
            fila.pAccion->setShortcut(fila.tecla);
        // With this context a shortcut works only while a widget that holds the action has the
        // focus, here the text after CreaMenu(). Several editors in one form thus don't compete
        // for Ctrl+B.
        fila.pAccion->setShortcutContext(Qt::WidgetShortcut);
        // Compares the addresses of the members, not the actions. Color belongs to the style group
        // so that it is hidden with it, but it opens a dialog and has no on or off state.
        fila.pAccion->setCheckable(fila.pGrupo && &fila.pAccion != &m_pColor);
        if (fila.pGrupo)
            fila.pGrupo->addAction(fila.pAccion);
    }

    // These three entries show their own effect, the word for bold in bold.
    QFont fuente = m_pNegrita->font();
    fuente.setBold(true);
    m_pNegrita->setFont(fuente);
    fuente = m_pCursiva->font();
    fuente.setItalic(true);
    m_pCursiva->setFont(fuente);
    fuente = m_pSubrayado->font();
    fuente.setUnderline(true);
    m_pSubrayado->setFont(fuente);

    connect(m_pDeshacer, &QAction::triggered, m_pTexto, &QTextEdit::undo);
    connect(m_pRehacer, &QAction::triggered, m_pTexto, &QTextEdit::redo);
    connect(m_pCortar, &QAction::triggered, m_pTexto, &QTextEdit::cut);
    connect(m_pCopiar, &QAction::triggered, m_pTexto, &QTextEdit::copy);
    connect(m_pPegar, &QAction::triggered, m_pTexto, &QTextEdit::paste);
    // triggered comes from a click or a shortcut, not from setChecked(), so the Muestra...()
    // methods can set the buttons without formatting the text.
    connect(m_pNegrita, &QAction::triggered, this, &VTextEdit::OnTextNegrita);
    connect(m_pCursiva, &QAction::triggered, this, &VTextEdit::OnTextCursiva);
    connect(m_pSubrayado, &QAction::triggered, this, &VTextEdit::OnTextSubrayado);
    connect(m_pColor, &QAction::triggered, this, &VTextEdit::OnTextColor);
    connect(m_pGrupoAlineacion, &QActionGroup::triggered, this, &VTextEdit::OnTextAlign);
    connect(m_pGrupoLista, &QActionGroup::triggered, this, &VTextEdit::OnTextLista);
}

void VTextEdit::CreaMenu()
{
    // Separators have to be actions too, because ActionsContextMenu builds the menu from the
    // widget's action list, in the order of adding.
    const auto separa = [this] {
        auto *pSeparador = new QAction(m_pTexto);
        pSeparador->setSeparator(true);
        m_pTexto->addAction(pSeparador);
    };
    m_pTexto->addActions({m_pDeshacer, m_pRehacer, m_pCortar, m_pCopiar, m_pPegar});
    separa();
    m_pTexto->addActions({m_pNegrita, m_pCursiva, m_pSubrayado, m_pColor});
    separa();
    m_pTexto->addActions({m_pIzquierda, m_pCentro, m_pDerecha, m_pJustificado});
    separa();
    m_pTexto->addActions({m_pNumeracion, m_pVinetas});
    m_pTexto->setContextMenuPolicy(Qt::ActionsContextMenu);
}

void VTextEdit::CreaToolBars()
{
    m_pToolBarEdicion = addToolBar(tr("Edición"));
    m_pToolBarEdicion->addActions({m_pDeshacer, m_pRehacer, m_pCortar, m_pCopiar, m_pPegar});
    m_pToolBarEstilo = addToolBar(tr("Estilo"));
    m_pToolBarEstilo->addActions({m_pNegrita, m_pCursiva, m_pSubrayado, m_pColor});
    m_pToolBarAlineacion = addToolBar(tr("Alineacion"));
    m_pToolBarAlineacion->addActions({m_pIzquierda, m_pCentro, m_pDerecha, m_pJustificado});
    m_pToolBarLista = addToolBar(tr("Numeración y viñetas"));
    m_pToolBarLista->addActions({m_pNumeracion, m_pVinetas});
    addToolBarBreak();                        // all of them don't fit into one row of a usual field
    m_pToolBarFormato = addToolBar(tr("Formato"));
    m_pToolBarFormato->setAllowedAreas(Qt::TopToolBarArea | Qt::BottomToolBarArea);

    m_pFuente = new QFontComboBox(m_pToolBarFormato);
    m_pToolBarFormato->addWidget(m_pFuente);
    connect(m_pFuente, &QComboBox::textActivated, this, &VTextEdit::OnTextFamily);
    m_pTam = new QComboBox(m_pToolBarFormato);
    // Editable, so that a size missing from the list can be typed. OnTextSize() checks it.
    m_pTam->setEditable(true);
    for (int nTam : QFontDatabase::standardSizes())
        m_pTam->addItem(QString::number(nTam));
    m_pTam->setCurrentIndex(m_pTam->findText(QString::number(QFontInfo(QGuiApplication::font()).pointSize())));
    m_pToolBarFormato->addWidget(m_pTam);
    connect(m_pTam, &QComboBox::textActivated, this, &VTextEdit::OnTextSize);
}

void VTextEdit::SetAceptaTextoEnriquecido(bool bEnriquecido)
{
    m_pTexto->setAcceptRichText(bEnriquecido);
    VerGrupo(m_pGrupoEstilo, m_pToolBarEstilo, bEnriquecido);
    VerGrupo(m_pGrupoAlineacion, m_pToolBarAlineacion, bEnriquecido);
    VerGrupo(m_pGrupoLista, m_pToolBarLista, bEnriquecido);
    // The font and size boxes belong to no action group, so this toolbar is switched without
    // VerGrupo(), but by the same rule.
    m_pToolBarFormato->setVisible(bEnriquecido && m_bVerToolBars);
}

void VTextEdit::SetReadOnly(bool bSoloLectura)
{
    if (m_pTexto->isReadOnly() == bSoloLectura)
        return;
    m_pTexto->setReadOnly(bSoloLectura);
    // Copy is not in this list, as a read-only text may still be copied.
    for (QAction *pAccion : {m_pNegrita, m_pSubrayado, m_pCursiva, m_pColor, m_pIzquierda, m_pCentro, m_pDerecha,
                             m_pJustificado, m_pNumeracion, m_pVinetas, m_pDeshacer, m_pRehacer})
        pAccion->setEnabled(!bSoloLectura);
    // The state of m_pCopiar tells whether there is a selection, as onCopyAvailable() keeps it up
    // to date.
    m_pCortar->setEnabled(!bSoloLectura && m_pCopiar->isEnabled());
    // Decides on pasting from the new read-only state, so it must follow setReadOnly().
    clipboardDataChanged();
    m_pFuente->setEnabled(!bSoloLectura);
    m_pTam->setEnabled(!bSoloLectura);
}

void VTextEdit::setContextMenuEnabled(bool bEnabled)
{
    m_bMenuContexto = bEnabled;
    // NoContextMenu leaves the right click to the parent. There createPopupMenu() returns null, so
    // no toolbar menu appears instead.
    m_pTexto->setContextMenuPolicy(bEnabled ? Qt::ActionsContextMenu : Qt::NoContextMenu);
}

// Hiding takes effect in any case. Showing returns the actions to the context menu, but the
// toolbar appears only while m_bVerToolBars is set.
void VTextEdit::VerGrupo(QActionGroup *pGrupo, QToolBar *pToolBar, bool bVer)
{
    pGrupo->setVisible(bVer);
    if (!bVer || m_bVerToolBars)
        pToolBar->setVisible(bVer);
}

void VTextEdit::showAllToolBars()
{
    m_bVerToolBars = true;
    m_pToolBarEdicion->show();
}

void VTextEdit::hideAllToolBars()
{
    m_bVerToolBars = false;
    m_pToolBarEdicion->hide();
}

void VTextEdit::showStyleToolBar() { VerGrupo(m_pGrupoEstilo, m_pToolBarEstilo, true); }
void VTextEdit::hideStyleToolBar() { VerGrupo(m_pGrupoEstilo, m_pToolBarEstilo, false); }
void VTextEdit::showAlignToolBar() { VerGrupo(m_pGrupoAlineacion, m_pToolBarAlineacion, true); }
void VTextEdit::hideAlignToolBar() { VerGrupo(m_pGrupoAlineacion, m_pToolBarAlineacion, false); }
void VTextEdit::showListToolBar() { VerGrupo(m_pGrupoLista, m_pToolBarLista, true); }
void VTextEdit::hideListToolBar() { VerGrupo(m_pGrupoLista, m_pToolBarLista, false); }
void VTextEdit::hideFormatToolBar() { m_pToolBarFormato->hide(); }

void VTextEdit::showFormatToolBar()
{
    if (m_bVerToolBars)
        m_pToolBarFormato->show();
}
