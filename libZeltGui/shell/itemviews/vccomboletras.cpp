#include "vccomboletras.h"
#include <QAbstractItemView>
#include <QKeyEvent>
#include <QScopedValueRollback>

VCComboLetras::VCComboLetras(QWidget *pParent)
    : QComboBox(pParent)
{
    setAttribute(Qt::WA_InputMethodEnabled);
}

// A letter, or a blank between letters: alone it opens the list or chooses.
bool VCComboLetras::SeTeclea(QKeyEvent const *pEvento) const
{
    return !isEditable() && !pEvento->text().isEmpty() && pEvento->text().at(0).isPrint()
        && !(pEvento->modifiers() & (Qt::ControlModifier | Qt::AltModifier | Qt::MetaModifier))
        && (pEvento->key() != Qt::Key_Space || m_letras.Siguen());
}

void VCComboLetras::keyPressEvent(QKeyEvent *pEvento)
{
    const QScopedValueRollback<bool> enTecla(m_bEnTecla, true);
    if (SeTeclea(pEvento))
        Busca(pEvento->text());
    else
        QComboBox::keyPressEvent(pEvento);
}

void VCComboLetras::showPopup()
{
    view()->installEventFilter(this);                    // before those of the list itself
    QComboBox::showPopup();
}

// What begins no entry leaves none marked: Return then chooses nothing.
bool VCComboLetras::eventFilter(QObject *pObjeto, QEvent *pEvento)
{
    if (pObjeto != view() || pEvento->type() != QEvent::KeyPress || !SeTeclea(static_cast<QKeyEvent *>(pEvento)))
        return QComboBox::eventFilter(pObjeto, pEvento);
    const int nHallado = Halla(static_cast<QKeyEvent *>(pEvento)->text(), view()->currentIndex().row());
    view()->setCurrentIndex(nHallado < 0 ? QModelIndex() : model()->index(nHallado, modelColumn(), rootModelIndex()));
    return true;
}

void VCComboLetras::inputMethodEvent(QInputMethodEvent *pEvento)
{
    const QScopedValueRollback<bool> enTecla(m_bEnTecla, true);
    if (isEditable())
        QComboBox::inputMethodEvent(pEvento);
    else if (!pEvento->commitString().isEmpty())
        Busca(pEvento->commitString());
}

// From the current entry on, a whole one first; a single letter, typed again and again, goes through all that begin with it.
int VCComboLetras::Halla(QString const &szLetras, int nActual)
{
    const QString szTecleado = m_letras.Suma(szLetras);
    if (szTecleado.isEmpty())                             // an accent alone
        return -1;
    const bool bRepetida = szTecleado.count(szTecleado.at(0)) == szTecleado.size();
    const auto busca = [this](QString const &szTexto, int nDesde, bool bEntera = false) {
        for (int i = 0; i < count(); i++) {
            const int n = (nDesde + i) % count();
            const QString szEntrada = VCLetrasTecleadas::SinAcentos(itemText(n));
            if (model()->flags(model()->index(n, modelColumn(), rootModelIndex())).testFlag(Qt::ItemIsEnabled)
                && (bEntera ? szEntrada == szTexto : szEntrada.startsWith(szTexto)))
                return n;
        }
        return -1;
    };
    int nHallado = szTecleado.size() > 1 ? busca(szTecleado, qMax(0, nActual), true) : -1;
    if (nHallado < 0)
        nHallado = busca(szTecleado, qMax(0, nActual + (szTecleado.size() == 1)));
    return nHallado < 0 && bRepetida ? busca(szTecleado.left(1), nActual + 1) : nHallado;
}

void VCComboLetras::Busca(QString const &szLetras)
{
    const int nHallado = Halla(szLetras, currentIndex());
    if (nHallado < 0 || nHallado == currentIndex())
        return;
    setCurrentIndex(nHallado);
    emit activated(nHallado);
}
