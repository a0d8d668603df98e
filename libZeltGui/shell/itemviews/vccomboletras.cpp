#include "vccomboletras.h"
#include "activacion.h"
#include "campotecleado.h"
#include "textorico.h"
#include <QAbstractItemView>
#include <QKeyEvent>
#include <QScopedValueRollback>

VCComboLetras::VCComboLetras(QWidget *pParent)
    : QComboBox(pParent)
{
    setAttribute(Qt::WA_InputMethodEnabled);
}

// True: the key belongs to a search text. It is a letter, or a blank or Backspace soon after one. A
// blank alone opens the list or chooses an entry.
bool VCComboLetras::SeTeclea(QKeyEvent const *pEvento) const
{
    MideTecla(pEvento);
    const bool bBorra = pEvento->key() == Qt::Key_Backspace;
    return !isEditable() && !pEvento->text().isEmpty() && (pEvento->text().at(0).isPrint() || bBorra)
        && !(pEvento->modifiers() & (Qt::ControlModifier | Qt::AltModifier | Qt::MetaModifier))
        && ((pEvento->key() != Qt::Key_Space && !bBorra) || m_letras.Siguen());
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
    view()->installEventFilter(this);                    // called before the list's own filters
    QComboBox::showPopup();
}

// Searches the open list. If no entry matches, none stays selected, and Return chooses nothing.
bool VCComboLetras::eventFilter(QObject *pObjeto, QEvent *pEvento)
{
    QString szLetras;
    if (pObjeto == view() && pEvento->type() == QEvent::KeyPress && SeTeclea(static_cast<QKeyEvent *>(pEvento)))
        szLetras = static_cast<QKeyEvent *>(pEvento)->text();
    else if (pObjeto == view() && pEvento->type() == QEvent::InputMethod && !isEditable())
        szLetras = static_cast<QInputMethodEvent *>(pEvento)->commitString();
    if (szLetras.isEmpty())
        return QComboBox::eventFilter(pObjeto, pEvento);
    const int nHallado = Halla(szLetras, view()->currentIndex().row());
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

// Returns the entry that matches best, beginning the search at the current one. A single letter, typed repeatedly,
// moves through all entries that begin with it.
int VCComboLetras::Halla(QString const &szLetras, int nActual)
{
    const QString szTecleado = m_letras.Suma(szLetras);
    if (szTecleado.isEmpty())                             // no letter left, or only an accent
        return -1;
    const auto busca = [this](int nDesde, auto valora) {
        int nHallado = -1;
        for (int i = 0, nMejor = 0; i < count(); i++) {
            const int n = (nDesde + i) % count();
            const bool bElegible = model()->flags(model()->index(n, modelColumn(), rootModelIndex())).testFlag(Qt::ItemIsEnabled);
            const int nValor = bElegible ? valora(itemText(n)) : 0;
            if (nValor > nMejor) {
                nMejor = nValor;
                nHallado = n;
            }
        }
        return nHallado;
    };
    const auto valora = [this](QString const &szEntrada) { return m_letras.Valora(szEntrada); };
    const auto empieza = [&](QString const &szEntrada) { return int(VCLetrasTecleadas::SinAcentos(szEntrada).startsWith(szTecleado.at(0))); };
    const bool bRepetida = szLetras != QLatin1String("\b") && szTecleado.count(szTecleado.at(0)) == szTecleado.size();
    const int nHallado = szTecleado.size() > 1 || !bRepetida ? busca(qMax(0, nActual), valora) : -1;
    return nHallado < 0 && bRepetida ? busca(nActual + 1, empieza) : nHallado;
}

// If no entry begins with the letters, selects the one from before the first letter.
void VCComboLetras::Busca(QString const &szLetras)
{
    if (!m_letras.Siguen())
        m_nAntes = currentIndex();
    int nHallado = Halla(szLetras, currentIndex());
    if (m_letras.GetTexto().isEmpty())
        return;
    if (nHallado < 0) {
        nHallado = m_nAntes;
        QApplication::beep();
        // Later, as the user may be leaving the field: the change of focus would close the tip, and Return closes the form.
        const QString szAviso = TalCual(tr("No se ha encontrado: %1").arg(m_letras.GetTexto()));
        QTimer::singleShot(300, qApp, [=, punto = mapToGlobal({0, height() / 2})] { MuestraTip(punto, szAviso); });
    }
    if (nHallado == currentIndex())
        return;
    const QString szHallado = itemText(nHallado);
    setCurrentIndex(nHallado);
    emit activated(nHallado);
    emit textActivated(szHallado);
    QMetaObject::invokeMethod(this, "activated", Q_ARG(QString, szHallado));         // a deprecated signal that scripts still use
    m_letras.Espera();                                    // slots may have waited for a server
}
