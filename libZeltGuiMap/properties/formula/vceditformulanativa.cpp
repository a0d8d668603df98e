/*
 * Completes names while a formula is typed. After a key, keyPressEvent() takes the line up to the
 * cursor, and GetOferta() works out which model fits, where the name begins and what has been
 * typed of it. Ofrece() shows that offer in the completer's list or, for an offer without a model,
 * hides the list. A choice leads to onInsertCompletion(), which removes the typed part from
 * m_nInicio on and leaves the insertion to the receiver of completado().
 */
#include "vceditformulanativa.h"
#include "browse/pickers/vccampostreemodel.h"
#include "textoformula.h"
#include "vcmodelunion.h"
#include <QAbstractItemView>
#include <QFontDatabase>
#include <QKeyEvent>
#include <QScrollBar>
#include <QSortFilterProxyModel>
#include <QTextBlock>

// Counterpart of splitPath(): walks up from the index to the root, so that CAMPO below TABLA
// becomes "TABLA.CAMPO".
QString VCCompleter::pathFromIndex(QModelIndex const &index) const
{
    QStringList partes;
    for (QModelIndex nivel = index; nivel.isValid(); nivel = nivel.parent())
        partes.prepend(nivel.data(completionRole()).toString());
    return partes.join(QLatin1Char('.'));
}

VCEditFormulaNativa::VCEditFormulaNativa(QWidget *pParent)
    : VCTextEdit(pParent), m_pCompleter(new VCCompleter(this)), m_pUnion(new VCModelUnion(this)),
      m_pPalabras(new QSortFilterProxyModel(this))
{
    m_pCompleter->setCaseSensitivity(Qt::CaseInsensitive);
    m_pCompleter->setWrapAround(false);
    m_pCompleter->setWidget(this);
    m_pCompleter->setCompletionRole(Qt::DisplayRole);
    connect(m_pCompleter, qOverload<QModelIndex const &>(&QCompleter::activated), this, &VCEditFormulaNativa::onInsertCompletion);
    m_pPalabras->setSourceModel(m_pUnion);

    QFont fuente = QFontDatabase::systemFont(QFontDatabase::FixedFont);
    fuente.setPointSize(int(QFontInfo(fuente).pointSizeF() + 2.0));
    fuente.setStyleHint(QFont::Monospace);
    setFont(fuente);
}

void VCEditFormulaNativa::AddModelPalabras(QAbstractItemModel *pModel)
{
    m_pUnion->AddModel(pModel);
    m_pPalabras->sort(0);
}

bool VCEditFormulaNativa::EsTeclaDeLista(QKeyEvent const *pEvent) const
{
    const int nTecla = pEvent->key();
    return nTecla == Qt::Key_Escape || nTecla == Qt::Key_Tab || nTecla == Qt::Key_Backtab || nTecla == Qt::Key_Return
        || nTecla == Qt::Key_Enter;
}

// While the list of names is open, it passes its keys to this editor first, and handles those that the editor ignores.
bool VCEditFormulaNativa::event(QEvent *pEvent)
{
    if (pEvent->type() == QEvent::KeyPress && m_pCompleter->popup()->isVisible() && EsTeclaDeLista(static_cast<QKeyEvent *>(pEvent))) {
        // An ignored key goes back to the completer, which closes the list or takes the choice.
        // This is done in event() because Tab could move the focus before keyPressEvent() is
        // reached.
        pEvent->ignore();
        return true;
    }
    return VCTextEdit::event(pEvent);
}

void VCEditFormulaNativa::keyPressEvent(QKeyEvent *pEvent)
{
    if (!m_bCompletar || EsTeclaDeLista(pEvent)) {
        VCTextEdit::keyPressEvent(pEvent);
        return;
    }
    const Qt::KeyboardModifiers teclas = pEvent->modifiers();
    // AltGr can arrive as Ctrl+Alt, so a character typed with AltGr+E must not count as the
    // request.
    const bool bPedida = pEvent->key() == Qt::Key_E && (teclas & Qt::ControlModifier) && !(teclas & Qt::AltModifier);
    // The editor handles the key first, so that the text read below includes it.
    if (!bPedida)
        VCTextEdit::keyPressEvent(pEvent);
    if (bPedida && (teclas & Qt::ShiftModifier)) {
        m_bCompletar = false;
        Ofrece(Oferta());
        return;
    }
    const QString szTecleado = pEvent->text();
    const bool bControlOMayusculas = teclas & (Qt::ControlModifier | Qt::ShiftModifier);
    // A bare Shift or Ctrl leaves the list as it is; otherwise it would close on the way to each
    // capital letter.
    if (!bPedida && szTecleado.isEmpty() && (pEvent->key() == Qt::Key_Shift || pEvent->key() == Qt::Key_Control))
        return;
    const bool bOtraTecla = !bControlOMayusculas && (teclas & (Qt::AltModifier | Qt::MetaModifier | Qt::KeypadModifier));
    // With Alt, Meta or the keypad alone, only # leads to an offer. Keys without text, such as the
    // cursor keys, close the list.
    const bool bEscribe = bPedida || (bOtraTecla ? szTecleado == QLatin1String("#") : !szTecleado.isEmpty());
    const QString szAntes = textCursor().block().text().left(textCursor().positionInBlock());
    const Oferta oferta = bEscribe && !TextoFormula::AcabaDentroDeLiteral(szAntes) ? GetOferta(szAntes, bPedida) : Oferta();
    Ofrece(!bPedida && EsNombreEntero(oferta) ? Oferta() : oferta);
}

// Searches backwards from the cursor for the mark of a name, or for the beginning of a word without one.
VCEditFormulaNativa::Oferta VCEditFormulaNativa::GetOferta(QString const &szAntes, bool bPedida) const
{
    static const QString szFinDePalabra = QStringLiteral("~!@#$%^&*()+{}|:\"<>?,./;'[]\\-= ");
    const std::pair<QLatin1String, QAbstractItemModel *> aMarcas[] = {
        {QLatin1String("$"), m_pVariablesGlobales}, {QLatin1String("~"), m_pConstantes},
        {QLatin1String("fun:"), m_pFuncionesProceso}, {QLatin1String("dll:"), m_pFuncionesDll},
    };
    int nInicio = szAntes.size();
    for (; nInicio > 0; nInicio--) {
        const QChar c = szAntes[nInicio - 1];
        if (c == QLatin1Char('#'))
            return GetOfertaCampo(szAntes, nInicio - 1);
        // Marks are tested before the end of a word, because $ and ~ are in szFinDePalabra too. In
        // "x=fun:ca" the search stops behind "fun:", which gives place 2 and the prefix "ca".
        for (auto const &[szMarca, pModel] : aMarcas) {
            if (szAntes.leftRef(nInicio).endsWith(szMarca))
                return {pModel, nInicio - szMarca.size(), szAntes.mid(nInicio)};
        }
        // Dots and colons don't stop the search, since they may stand between the # and the
        // cursor, as in "##EXT.CAMPO".
        if (c != QLatin1Char('.') && c != QLatin1Char(':') && szFinDePalabra.contains(c))
            break;
    }
    // Right after a separator, the words are offered on request only. A word that ends in a dot or
    // a colon gets no offer.
    if (nInicio == szAntes.size() ? !bPedida : szFinDePalabra.contains(szAntes.back()))
        return Oferta();
    return {m_pPalabras, nInicio, szAntes.mid(nInicio)};
}

VCEditFormulaNativa::Oferta VCEditFormulaNativa::GetOfertaCampo(QString const &szAntes, int nMarca) const
{
    const int nDosPuntos = szAntes.lastIndexOf(QLatin1Char(':'));
    // In "#NOM:up" the name of the field stays, and only "up" is replaced.
    if (nDosPuntos > nMarca)
        return {m_pFuncionesCampo, nDosPuntos + 1, szAntes.mid(nDosPuntos + 1)};
    if (nMarca > 0 && szAntes[nMarca - 1] == QLatin1Char('#'))       // ##EXTENSION.CAMPO begins at the root of the tree
        return {m_pCampos, nMarca - 1, szAntes.mid(nMarca + 1)};
    auto const *pCampos = qobject_cast<VCCamposTreeModel const *>(m_pCampos);
    // Paths in the tree begin with a table, so its name is put in front: with the table CLIENTES,
    // "#NOM" is looked up as "CLIENTES.NOM". The place is that of the #, which is therefore
    // replaced as well.
    const QString szTabla = pCampos ? pCampos->GetIndexTabla().data().toString() : QString();
    return {m_pCampos, nMarca, szTabla + QLatin1Char('.') + szAntes.mid(nMarca + 1)};
}

void VCEditFormulaNativa::Prepara(Oferta const &oferta)
{
    if (m_pCompleter->model() != oferta.pModel)
        m_pCompleter->setModel(oferta.pModel);
    m_pCompleter->setCompletionPrefix(oferta.szPrefijo);
}

// True: the typed name is complete and the only match. The list then stays closed, as it would swallow
// the user's next click, perhaps on "Aceptar".
bool VCEditFormulaNativa::EsNombreEntero(Oferta const &oferta)
{
    if (!oferta.pModel)
        return false;
    Prepara(oferta);
    // Matching ignores case but this comparison doesn't: a name typed in another case keeps its
    // list open, so that the exact spelling can be chosen.
    return m_pCompleter->completionCount() == 1 && m_pCompleter->currentCompletion() == oferta.szPrefijo;
}

void VCEditFormulaNativa::Ofrece(Oferta const &oferta)
{
    QAbstractItemView *pLista = m_pCompleter->popup();
    if (!oferta.pModel) {
        pLista->hide();
        return;
    }
    m_nInicio = oferta.nInicio;
    Prepara(oferta);
    QRect zona = cursorRect();
    zona.setWidth(pLista->sizeHintForColumn(0) + pLista->verticalScrollBar()->sizeHint().width() + 2 * pLista->frameWidth());
    m_pCompleter->complete(zona);
    // Preselects the first match, so that Return takes it at once.
    pLista->setCurrentIndex(m_pCompleter->completionModel()->index(0, 0));
}

void VCEditFormulaNativa::onInsertCompletion(QModelIndex const &index)
{
    QAbstractItemModel *pModel = m_pCompleter->model();
    // The index belongs to the completer's filtered model. A word has also passed through the
    // sorting and the union, so it is mapped back to the model that was supplied.
    QModelIndex elegido = static_cast<QAbstractProxyModel *>(m_pCompleter->completionModel())->mapToSource(index);
    if (pModel == m_pPalabras)
        pModel = m_pUnion->GetModelIndex(m_pPalabras->mapToSource(elegido).row(), 0, elegido);

    QTextCursor cursor = textCursor();
    cursor.beginEditBlock();                                 // one undo step, together with what the receiver inserts
    // m_nInicio counts within the line: for "x+tot" it is 2, and "tot" is removed.
    cursor.setPosition(cursor.block().position() + m_nInicio, QTextCursor::KeepAnchor);
    cursor.removeSelectedText();
    emit completado(pModel, elegido);
    cursor.endEditBlock();
}
