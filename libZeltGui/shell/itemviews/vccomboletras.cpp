#include "vccomboletras.h"
#include <QApplication>
#include <QKeyEvent>
#include <QScopedValueRollback>

VCComboLetras::VCComboLetras(QWidget *pParent)
    : QComboBox(pParent)
{
    setAttribute(Qt::WA_InputMethodEnabled);
}

static QString SinAcentos(QString const &szTexto)
{
    QString szSimple;
    for (QChar c : szTexto.normalized(QString::NormalizationForm_D).toCaseFolded()) {
        if (!c.isMark())
            szSimple += c;
    }
    return szSimple;
}

void VCComboLetras::keyPressEvent(QKeyEvent *pEvento)
{
    const QScopedValueRollback<bool> enTecla(m_bEnTecla, true);
    const bool bEscribiendo = m_ultimaLetra.isValid() && !m_ultimaLetra.hasExpired(QApplication::keyboardInputInterval());
    const bool bLetra = !pEvento->text().isEmpty() && pEvento->text().at(0).isPrint()
        && !(pEvento->modifiers() & (Qt::ControlModifier | Qt::AltModifier | Qt::MetaModifier));
    if (isEditable() || !bLetra || (pEvento->key() == Qt::Key_Space && !bEscribiendo))
        QComboBox::keyPressEvent(pEvento);
    else
        Busca(pEvento->text());
}

void VCComboLetras::inputMethodEvent(QInputMethodEvent *pEvento)
{
    const QScopedValueRollback<bool> enTecla(m_bEnTecla, true);
    if (isEditable())
        QComboBox::inputMethodEvent(pEvento);
    else if (!pEvento->commitString().isEmpty())
        Busca(pEvento->commitString());
}

// From the current entry on; a single letter, typed again and again, goes through all that begin with it.
void VCComboLetras::Busca(QString const &szLetras)
{
    if (!m_ultimaLetra.isValid() || m_ultimaLetra.hasExpired(QApplication::keyboardInputInterval()))
        m_szTecleado.clear();
    m_ultimaLetra.start();
    m_szTecleado += SinAcentos(szLetras);
    const bool bRepetida = m_szTecleado.count(m_szTecleado.at(0)) == m_szTecleado.size();
    const auto busca = [this](QString const &szTexto, int nDesde) {
        for (int i = 0; i < count(); i++) {
            const int n = (nDesde + i) % count();
            if (model()->flags(model()->index(n, modelColumn(), rootModelIndex())).testFlag(Qt::ItemIsEnabled)
                && SinAcentos(itemText(n)).startsWith(szTexto))
                return n;
        }
        return -1;
    };
    int nHallado = busca(m_szTecleado, qMax(0, currentIndex() + (m_szTecleado.size() == 1)));
    if (nHallado < 0 && bRepetida)
        nHallado = busca(m_szTecleado.left(1), currentIndex() + 1);
    if (nHallado < 0 || nHallado == currentIndex())
        return;
    setCurrentIndex(nHallado);
    emit activated(nHallado);
}
