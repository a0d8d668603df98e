/*
 * Edits the texts that one string has in several languages, in a popup table with a row for each
 * language. The popup holds its own copy of the texts, the model reads and writes that copy
 * through a pointer, and the delegate sends what is typed in a cell to the model. Return and
 * Escape in a cell travel as signals of the delegate to the popup's accept and cancel slots. The
 * copy leaves the popup as the argument of a signal, so the caller's own texts stay as they were
 * until it takes the new ones.
 */
#include "vceditidiomas.h"
#include "browse/boxes/nombresidiomas.h"
#include "browse/pickers/filasselector.h"
#include "shell/itemviews/vctableview.h"
#include <QApplication>
#include <QHeaderView>
#include <QKeyEvent>

void PonTextoIdioma(VCStringsMapIdiomas &textos, int nClave, QString const &szTexto)
{
    // An empty text is not stored: clearing a cell removes the key, so the map does not tell an
    // erased text from one that was never set.
    if (szTexto.isEmpty())
        textos.m_aszTextos.remove(nClave);
    else
        textos.m_aszTextos.insert(nClave, szTexto);
}

// --- Model ---------------------------------------------------------------------------------------------------------------

VCEditIdiomasModel::VCEditIdiomasModel(QList<QLocale> const *pIdiomas, VCStringsMapIdiomas *pTextos, QObject *pParent)
    : VCModel(pParent), m_pIdiomas(pIdiomas), m_pTextos(pTextos)
{
    headerLabels = QStringList {tr("Idioma"), tr("Texto")};
}

QVariant VCEditIdiomasModel::data(QModelIndex const &index, int nRole) const
{
    if (!index.isValid())
        return QVariant();
    const QLocale idioma = m_pIdiomas->value(index.row());
    if (nRole == Qt::FontRole && index.column() == 0) {
        const int nActual = VCStringsMapIdiomas::KeyLocale(VCStringsMapIdiomas::m_localeCurrent);
        return FilasSelector::Fuente(VCStringsMapIdiomas::KeyLocale(idioma) == nActual);
    }
    if (nRole != Qt::DisplayRole && nRole != Qt::EditRole)
        return QVariant();
    if (index.column() == 1)
        return m_pTextos->GetString(idioma);
    return tr("%1, %2").arg(NombreIdioma(idioma.language()), NombrePais(idioma.country()));
}

bool VCEditIdiomasModel::setData(QModelIndex const &index, QVariant const &valor, int nRole)
{
    // An invalid index has column -1, so this test rejects it too.
    if (nRole != Qt::EditRole || index.column() != 1)
        return false;
    PonTextoIdioma(*m_pTextos, VCStringsMapIdiomas::KeyLocale(m_pIdiomas->value(index.row())), valor.toString());
    emit dataChanged(index, index);
    return true;
}

Qt::ItemFlags VCEditIdiomasModel::flags(QModelIndex const &index) const
{
    // setFlag() also clears the flag in column 0, where buddy() passes the edit on to the text
    // beside it.
    return VCModel::flags(index).setFlag(Qt::ItemIsEditable, index.column() == 1);
}

// --- Delegate ------------------------------------------------------------------------------------------------------------

bool VCEditIdiomasDelegate::eventFilter(QObject *pObjeto, QEvent *pEvento)
{
    auto *pEditor = qobject_cast<QWidget *>(pObjeto);
    // The base class would also close the editor when the focus leaves it. Here the text is
    // committed and the editor stays open; false lets the editor handle the event itself.
    if (pEditor && pEvento->type() == QEvent::FocusOut) {
        if (!pEditor->isActiveWindow() || QApplication::focusWidget() != pEditor)
            emit commitData(pEditor);
        return false;
    }
    // Returns true to keep these keys from the popup: Escape would close it, and closing accepts the changes.
    switch (pEditor && pEvento->type() == QEvent::KeyPress ? static_cast<QKeyEvent *>(pEvento)->key() : 0) {
    case Qt::Key_Return:
    case Qt::Key_Enter:
        // The commit comes first: returnPressed runs the popup's accept slot, and text still in
        // the editor would be absent from the copy.
        emit commitData(pEditor);
        emit returnPressed();
        return true;
    case Qt::Key_Escape:
        emit escapePressed();
        return true;
    default:
        return QItemDelegate::eventFilter(pObjeto, pEvento);
    }
}

// --- Popup ---------------------------------------------------------------------------------------------------------------

VCEditIdiomas::VCEditIdiomas(QList<QLocale> const *pIdiomas, VCStringsMapIdiomas const &textos, QWidget *pParent)
    : VCEditorPopup(pParent), m_pIdiomas(pIdiomas), m_textos(textos), m_pTabla(new VCTableView(this))
{
    auto *pDelegate = new VCEditIdiomasDelegate(m_pTabla);
    m_pTabla->setModel(new VCEditIdiomasModel(pIdiomas, &m_textos, m_pTabla));
    m_pTabla->setItemDelegate(pDelegate);
    m_pTabla->setSelectionMode(QAbstractItemView::SingleSelection);
    // These triggers include CurrentChanged, so a cell opens its editor when it becomes current.
    // show() relies on this.
    m_pTabla->setEditTriggers(QAbstractItemView::AllEditTriggers);
    connect(pDelegate, &VCEditIdiomasDelegate::returnPressed, this, &VCEditIdiomas::onClickAceptar);
    connect(pDelegate, &VCEditIdiomasDelegate::escapePressed, this, &VCEditIdiomas::onClickCancelar);

    QHeaderView *pColumnas = m_pTabla->horizontalHeader();
    pColumnas->setSectionResizeMode(QHeaderView::ResizeToContents);
    pColumnas->setSectionsClickable(false);
    pColumnas->setStretchLastSection(true);
    m_pTabla->verticalHeader()->setSectionResizeMode(QHeaderView::ResizeToContents);
    m_pTabla->verticalHeader()->hide();
    setEditor(m_pTabla);
    // Room for 3 to 10 rows: 2 languages get the height of 3 rows, 5 get 5, and 25 get 10 and have
    // to scroll.
    const int nFilas = qBound(3, pIdiomas->size(), 10);
    resize(fontMetrics().averageCharWidth() * 48, pColumnas->sizeHint().height() + nFilas * (fontMetrics().height() + 10));
}

void VCEditIdiomas::SetTextos(VCStringsMapIdiomas const &textos)
{
    // reset() drops an editor that is still open, so its old text cannot get into the new ones.
    // The assignment keeps the address of m_textos, which the model holds.
    m_pTabla->reset();
    m_textos = textos;
}

void VCEditIdiomas::show()
{
    // The table must be visible first: a view opens an editor for a new current cell only while it
    // is shown.
    VCEditorPopup::show();
    const int nClave = m_textos.BuscaKeyLocale(VCStringsMapIdiomas::m_localeCurrent);
    const auto it = std::find_if(m_pIdiomas->cbegin(), m_pIdiomas->cend(), [nClave](QLocale const &idioma) {
        return VCStringsMapIdiomas::KeyLocale(idioma) == nClave;
    });
    // Falls back to the first row if the current language is not in the list.
    m_pTabla->setCurrentIndex(m_pTabla->model()->index(it == m_pIdiomas->cend() ? 0 : int(it - m_pIdiomas->cbegin()), 1));
}
