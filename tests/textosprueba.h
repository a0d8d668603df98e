/*
 * Measures whether the widgets of a window have room for their texts, and looks up those texts in
 * the translation catalogues. One class examines a single window and returns its lines, keeping
 * nothing between calls. The other runs a timer that goes on working while a menu or modal dialog
 * holds the test in its own event loop; it passes the open window to the first class, adds the
 * texts left untranslated and gathers the lines. A test therefore builds the watcher first, opens
 * menus and dialogs next and reads the lines last. Object names that may stay untranslated must be
 * gathered before that, as the watcher takes them when it is built.
 */
#pragma once
#include "boxes/registry/vcmapestibador.h"
#include "boxes/vcmapcaja.h"
#include "datosprueba.h"
#include "model/filaobjeto.h"
#include <QApplication>
#include <QCheckBox>
#include <QComboBox>
#include <QDirIterator>
#include <QDockWidget>
#include <QDomDocument>
#include <QGroupBox>
#include <QHeaderView>
#include <QLabel>
#include <QLineEdit>
#include <QMainWindow>
#include <QMenu>
#include <QMenuBar>
#include <QPushButton>
#include <QRadioButton>
#include <QRegularExpression>
#include <QStackedWidget>
#include <QStyleOption>
#include <QTabBar>
#include <QTest>
#include <QTimer>
#include <QToolBar>
#include <QToolButton>

// Finds faults in how a window shows the texts of the current language: texts that are cut off, widgets that overlap, and
// entries of a menu with the same Alt letter. De() returns a line for each fault.
class DefectosDeTexto
{
public:
    static QStringList De(QWidget const *pVentana)
    {
        DefectosDeTexto defectos;
        // The window itself comes first, then its descendants at any depth.
        for (QWidget const *pWidget : QList<QWidget const *> {pVentana} + ListaConst(pVentana->findChildren<QWidget *>())) {
            if (qobject_cast<QMenu const *>(pWidget) || qobject_cast<QMenuBar const *>(pWidget))     // also closed menus
                defectos.MiraLetras(pWidget);
            // findChildren() also returns dialogs owned by the window and hidden pages.
            // isVisibleTo() asks whether a widget would show if pVentana did, so a window that is
            // not yet on screen can be checked too.
            if (pWidget != pVentana && (pWidget->window() != pVentana->window() || !pWidget->isVisibleTo(pVentana)))
                continue;
            defectos.MiraTexto(pWidget);
            defectos.MiraHijos(pWidget);
        }
        return defectos.m_lineas;
    }

    // The + operator of QList needs the same element type on both sides, hence the copy into a
    // list of const pointers.
    static QList<QWidget const *> ListaConst(QList<QWidget *> const &lista) { return {lista.cbegin(), lista.cend()}; }

private:
    // These types are never instantiated. The using line makes a protected Qt method public under
    // the derived name, and the pointer to member taken from it still belongs to the Qt class, so
    // it can be called on an ordinary widget without a cast.
    struct Pestanas : QTabBar { using QTabBar::initStyleOption; };
    struct Cabecera : QHeaderView { using QHeaderView::sectionSizeFromContents; };
    struct Boton : QPushButton { using QPushButton::initStyleOption; };
    struct Casilla : QCheckBox { using QCheckBox::initStyleOption; };
    struct Opcion : QRadioButton { using QRadioButton::initStyleOption; };
    struct Grupo : QGroupBox { using QGroupBox::initStyleOption; };
    struct Desplegable : QComboBox { using QComboBox::initStyleOption; };

    // Adds a line only if the need exceeds the room: 100 in 100 passes, 101 in 100 does not. The
    // unit is pixels, for widths and heights alike.
    void Corto(QWidget const *pWidget, QString const &szTexto, int nNecesita, int nTiene)
    {
        if (nNecesita > nTiene)
            m_lineas << QString("%1 \"%2\" needs %3, has %4").arg(pWidget->metaObject()->className(), szTexto).arg(nNecesita).arg(nTiene);
    }
    // With TextShowMnemonic the & of an Alt letter takes no width, so "&Abrir" measures the same
    // as "Abrir". For a text of several lines, the result is the width of the longest.
    static int Ancho(QWidget const *pWidget, QString const &szTexto)
    {
        return pWidget->fontMetrics().size(Qt::TextShowMnemonic, szTexto).width();
    }
    // The 4 is the gap between icon and text: an icon 16 wide counts as 20, and a null icon as 0.
    static int AnchoIcono(QIcon const &icono, QSize const &tam) { return icono.isNull() ? 0 : tam.width() + 4; }
    // Acceso is the type that opens initStyleOption() for the class Widget. The style then tells
    // how much room eSitio leaves inside the frame or beside the check mark. A text of 80 with an
    // icon of 16 and a menu arrow of 12 needs 80 + 20 + 12 = 112.
    template <typename Acceso, typename Widget> void MiraBoton(Widget const *pBoton, QStyle::SubElement eSitio)
    {
        QStyleOptionButton opcion;
        (pBoton->*&Acceso::initStyleOption)(&opcion);
        const bool bFlecha = opcion.features & QStyleOptionButton::HasMenu;
        const int nFlecha = bFlecha ? pBoton->style()->pixelMetric(QStyle::PM_MenuButtonIndicator, &opcion, pBoton) : 0;
        Corto(pBoton, pBoton->text(), Ancho(pBoton, pBoton->text()) + AnchoIcono(pBoton->icon(), pBoton->iconSize()) + nFlecha,
              pBoton->style()->subElementRect(eSitio, &opcion, pBoton).width());
    }

    void MiraTexto(QWidget const *pWidget)
    {
        QStyle const *pEstilo = pWidget->style();
        if (auto *pTexto = qobject_cast<QLabel const *>(pWidget)) {
            // A label with the Ignored policy lets the layout make it narrower than its text, so a
            // cut there is accepted.
            if (pTexto->text().isEmpty() || pTexto->sizePolicy().horizontalPolicy() == QSizePolicy::Ignored)
                return;
            // A wrapped label adapts to its width by adding lines, so what can run short is the
            // height. Without wrapping, the width is checked, and the height against one line of
            // the font.
            if (pTexto->wordWrap())
                Corto(pTexto, pTexto->text(), pTexto->heightForWidth(pTexto->width()), pTexto->height());
            else {
                Corto(pTexto, pTexto->text(), pTexto->sizeHint().width(), pTexto->width());
                Corto(pTexto, pTexto->text() + " (height)", pTexto->fontMetrics().height(), pTexto->height());
            }
        } else if (auto *pBoton = qobject_cast<QPushButton const *>(pWidget)) {
            MiraBoton<Boton>(pBoton, QStyle::SE_PushButtonContents);
        } else if (auto *pCasilla = qobject_cast<QCheckBox const *>(pWidget)) {
            MiraBoton<Casilla>(pCasilla, QStyle::SE_CheckBoxContents);
        } else if (auto *pOpcion = qobject_cast<QRadioButton const *>(pWidget)) {
            MiraBoton<Opcion>(pOpcion, QStyle::SE_RadioButtonContents);
        } else if (auto *pHerramienta = qobject_cast<QToolButton const *>(pWidget)) {
            // A button that shows just its icon has no visible text to cut, but Qt falls back to
            // the text when that icon is null.
            if (pHerramienta->toolButtonStyle() != Qt::ToolButtonIconOnly || pHerramienta->icon().isNull())
                Corto(pHerramienta, pHerramienta->text(), Ancho(pHerramienta, pHerramienta->text()), pHerramienta->width());
        } else if (auto *pGrupo = qobject_cast<QGroupBox const *>(pWidget)) {
            QStyleOptionGroupBox opcion;
            (pGrupo->*&Grupo::initStyleOption)(&opcion);
            const QRect titulo = pEstilo->subControlRect(QStyle::CC_GroupBox, &opcion, QStyle::SC_GroupBoxLabel, pGrupo);
            // The title does not start at the left edge: one that starts at 9 and is 100 wide
            // needs 109.
            Corto(pGrupo, pGrupo->title(), titulo.left() + Ancho(pGrupo, pGrupo->title()), pGrupo->width());
        } else if (auto *pLista = qobject_cast<QComboBox const *>(pWidget)) {
            QStyleOptionComboBox opcion;
            (pLista->*&Desplegable::initStyleOption)(&opcion);
            const int nSitio = pEstilo->subControlRect(QStyle::CC_ComboBox, &opcion, QStyle::SC_ComboBoxEditField, pLista).width();
            const int nIcono = AnchoIcono(pLista->itemIcon(pLista->currentIndex()), pLista->iconSize());
            // VCDragComboBox shows records, whose texts may be cut off.
            if (!pLista->isEditable() && !pLista->inherits("VCDragComboBox"))
                Corto(pLista, pLista->currentText(), pLista->fontMetrics().horizontalAdvance(pLista->currentText()) + nIcono, nSitio);
        } else if (auto *pLinea = qobject_cast<QLineEdit const *>(pWidget)) {
            // The placeholder shows only while the field is empty. Typed text may scroll, so it is
            // not measured.
            if (pLinea->text().isEmpty())
                Corto(pLinea, pLinea->placeholderText(), pLinea->fontMetrics().horizontalAdvance(pLinea->placeholderText()) + 4, pLinea->width());
        } else if (auto *pPestanas = qobject_cast<QTabBar const *>(pWidget)) {
            for (int n = 0; n < pPestanas->count(); n++) {
                QStyleOptionTab opcion;
                (pPestanas->*&Pestanas::initStyleOption)(&opcion, n);
                // initStyleOption() already shortens the text with an ellipsis if the tab is too
                // narrow, so any difference from tabText() means a cut.
                if (opcion.text != pPestanas->tabText(n))
                    m_lineas << QString("tab \"%1\" reads \"%2\"").arg(pPestanas->tabText(n), opcion.text);
            }
        } else if (auto *pCabecera = qobject_cast<QHeaderView const *>(pWidget)) {
            for (int n = 0; pCabecera->orientation() == Qt::Horizontal && n < pCabecera->count(); n++) {
                const QString szTitulo = pCabecera->model()->headerData(n, Qt::Horizontal).toString();
                const QSize contenido = (pCabecera->*&Cabecera::sectionSizeFromContents)(n);      // with room for a sort arrow
                // While the sort arrow is on, the size from the contents includes it for all
                // sections, though one section draws it. For the others the font height is taken
                // off again: 100 with a font height of 16 becomes 84.
                const bool bSinFlecha = pCabecera->isSortIndicatorShown() && pCabecera->sortIndicatorSection() != n;
                if (!pCabecera->isSectionHidden(n))
                    Corto(pCabecera, szTitulo, contenido.width() - (bSinFlecha ? pCabecera->fontMetrics().height() : 0), pCabecera->sectionSize(n));
            }
        }
    }

    void MiraLetras(QWidget const *pMenu)
    {
        QMap<QChar, QString> aszLetras;
        for (QAction const *pEntrada : pMenu->actions()) {
            const QString szTexto = pEntrada->text();
            // "&&" is a literal ampersand, not an Alt letter. Two characters replace it so that
            // positions still match szTexto: in "A && &B" the & is found at 5 and the letter is at
            // 6. Without an & the result is -1 + 1 = 0, which the next line skips, as it does an &
            // at the very end.
            const int nLetra = QString(szTexto).replace("&&", "__").indexOf('&') + 1;
            if (!pEntrada->isVisible() || pEntrada->isSeparator() || nLetra == 0 || nLetra >= szTexto.size())
                continue;
            // operator[] inserts an empty text for a new letter. The reference then receives the
            // current entry, so a third entry with the same letter is reported against the second,
            // not the first.
            QString &szOtra = aszLetras[szTexto[nLetra].toUpper()];
            if (!szOtra.isEmpty())
                m_lineas << QString("\"%1\" and \"%2\" answer to the same letter").arg(szOtra, szTexto);
            szOtra = szTexto;
        }
    }

    // Checks only widgets in a layout: in an application's form, controls may overlap on purpose.
    void MiraHijos(QWidget const *pPadre)
    {
        // These classes arrange their children by rules of their own, so the checks below do not
        // apply to them.
        if (!pPadre->layout() || qobject_cast<QMainWindow const *>(pPadre) || qobject_cast<QToolBar const *>(pPadre)
            || qobject_cast<QMenuBar const *>(pPadre) || qobject_cast<QDockWidget const *>(pPadre))
            return;
        QList<QWidget const *> hijos;
        for (QObject const *pHijo : pPadre->children()) {
            auto *pWidget = qobject_cast<QWidget const *>(pHijo);
            // Skips what takes no space in the layout: objects that are not widgets, separate
            // windows, hidden or empty widgets, and the grips and frames that Qt lays over others.
            if (!pWidget || pWidget->isWindow() || !pWidget->isVisibleTo(pPadre) || pWidget->size().isEmpty() || pWidget->inherits("QSizeGrip")
                || pWidget->inherits("QRubberBand") || pWidget->inherits("QFocusFrame"))
                continue;
            // Two pixels of tolerance on each side, as styles may let frames touch or slightly
            // exceed the edge.
            if (!pPadre->rect().adjusted(-2, -2, 2, 2).contains(pWidget->geometry()))
                m_lineas << QString("%1 stands out of its %2").arg(Nombre(pWidget), Nombre(pPadre));
            // The widget joins hijos only after this loop, so each pair is compared once and no
            // widget with itself. An overlap of 3 by 20 is reported, one of 2 by 20 is not.
            for (QWidget const *pOtro : qAsConst(hijos)) {
                const QRect comun = pOtro->geometry() & pWidget->geometry();
                if (comun.width() > 2 && comun.height() > 2)
                    m_lineas << QString("%1 and %2 lie one upon the other").arg(Nombre(pOtro), Nombre(pWidget));
            }
            hijos << pWidget;
        }
    }
    static QString Nombre(QWidget const *pWidget)
    {
        // A property the class lacks gives an empty text, so this works for any widget. Without
        // text or title, the object name identifies it.
        const QString szTexto = pWidget->property("text").toString() + pWidget->property("title").toString();
        return QString("%1 \"%2\"").arg(pWidget->metaObject()->className(), szTexto.isEmpty() ? pWidget->objectName() : szTexto);
    }

    QStringList m_lineas;
};

// Returns the names of all objects in the open boxes, including controls.
inline QSet<QString> NombresDeObjetos()
{
    QSet<QString> nombres;
    // A std::function, not auto, because the lambda has to refer to itself to go down through the
    // children.
    std::function<void(VCMapObjeto *)> reune = [&](VCMapObjeto *pObjeto) {
        nombres << pObjeto->GetNombre();
        RecorreHijos(pObjeto, reune);
    };
    for (VCMapCaja const *pCaja : GetEstibador()->GetAllCajas()) {
        for (int n = 0; n < NumeroTiposMapObjeto; n++) {
            const auto *pSubcaja = pCaja->GetSubcaja(EMITipoMapObjeto(n));
            // A box may have no subcaja for a type; the loop condition covers the null pointer.
            for (int i = 0; pSubcaja && i < pSubcaja->size(); i++)
                reune(pSubcaja->values().at(i));
        }
    }
    return nombres;
}

// While an object of this class exists, each menu and each modal dialog that opens is checked, with all pages, and closed.
class VigiaDeTextos
{
public:
    // Reads the translations into szIdioma ("es") from the catalogues in the folders. A text that has a translation but is
    // shown without it is a fault, unless an object has that text as its name.
    VigiaDeTextos(QString const &szIdioma, QStringList const &carpetas, QSet<QString> const &nombres = {}) : m_nombres(nombres)
    {
        for (QString const &szCarpeta : carpetas) {
            for (QDirIterator it(DatosPrueba("../" + szCarpeta), {"*_" + szIdioma + ".ts"}, QDir::Files, QDirIterator::Subdirectories); it.hasNext();)
                LeeCatalogo(it.next(), "translation");
        }
        if (szIdioma == "en") {                          // the report engine's sources are in English
            // Reading "source" makes each source text its own accepted reading, so an English text
            // of the engine passes even if another catalogue has the same source with a different
            // translation.
            for (QDirIterator it(DatosPrueba("../resources/libZeltGui/idiomas/veradizo"), {"*_es.ts"}); it.hasNext();)
                LeeCatalogo(it.next(), "source");
        }
        // The popup goes before the dialog because a menu may be open on top of one. Each tick
        // handles one window, and the dialog below waits for a later tick. The lambda holds this,
        // and the connection ends with m_reloj, which is a member.
        QObject::connect(&m_reloj, &QTimer::timeout, [this] {
            if (QWidget *pMenu = QApplication::activePopupWidget()) {
                Mira(pMenu);
                pMenu->close();
            } else if (QWidget *pDialogo = QApplication::activeModalWidget()) {
                MiraPaginas(pDialogo);
                pDialogo->close();
            }
        });
        m_reloj.start(10);
    }

    void Mira(QWidget const *pVentana)
    {
        // Carries out the pending layouts now. Otherwise, after a change of page or text, the old
        // sizes would be measured.
        QCoreApplication::sendPostedEvents(nullptr, QEvent::LayoutRequest);
        for (QString const &szDefecto : DefectosDeTexto::De(pVentana) + Ajenos(pVentana)) {
            const QString szLinea = QString("%1 \"%2\": %3").arg(pVentana->metaObject()->className(), pVentana->windowTitle(), szDefecto);
            // A dialog is checked once per page, and its shared parts, such as the buttons, would
            // repeat the same line each time.
            if (!m_defectos.contains(szLinea))
                m_defectos << szLinea;
        }
    }
    void MiraPaginas(QWidget *pDialogo)
    {
        if (pDialogo->inherits("QFileDialog"))           // Qt's own texts
            return;
        // Counts checks, not distinct dialogs: one that is opened twice counts twice.
        m_nDialogos++;
        Mira(pDialogo);
        // QTabWidget keeps its pages in a QStackedWidget too, so tabs are covered. Going from the
        // last page to 0 leaves the first one showing.
        for (QStackedWidget *pPaginas : pDialogo->findChildren<QStackedWidget *>()) {
            for (int n = pPaginas->count() - 1; n >= 0; n--) {
                pPaginas->setCurrentIndex(n);
                Mira(pDialogo);
            }
        }
    }
    QStringList const &GetDefectos() const { return m_defectos; }
    int GetDialogos() const { return m_nDialogos; }

private:
    // Reduces a text to what is compared: "&Guardar..." and "Guardar (&G)" both become "Guardar".
    // Catalogue and screen texts must both pass through here, or they would not match.
    static QString SinLetra(QString szTexto) { return szTexto.remove(QRegularExpression("\\(&?[A-Z]\\)|&|\\.\\.\\.")).trimmed(); }

    void LeeCatalogo(QString const &szFichero, char const *pszSeLee)
    {
        QFile fichero(szFichero);
        QDomDocument documento;
        // On failure, QVERIFY2 records it and returns from this method alone.
        QVERIFY2(documento.setContent(&fichero), qPrintable(szFichero));
        const QDomNodeList mensajes = documento.elementsByTagName("message");
        for (int n = 0; n < mensajes.size(); n++) {
            const QDomElement mensaje = mensajes.at(n).toElement();
            // The context of a message is ignored, so a source translated differently in two
            // places collects both readings, and either is accepted.
            m_traducciones[SinLetra(mensaje.firstChildElement("source").text())] << SinLetra(mensaje.firstChildElement(pszSeLee).text());
        }
    }
    QStringList Ajenos(QWidget const *pVentana) const
    {
        QStringList lineas;
        // A text that is no key in the catalogues passes: it is already translated or is data. One
        // whose translation equals its source passes as well, being in its own set. Names are
        // compared with the text as shown, Alt letter included.
        const auto mira = [&](QString const &szTexto) {
            const auto traducciones = m_traducciones.constFind(SinLetra(szTexto));
            if (traducciones != m_traducciones.cend() && !traducciones->contains(SinLetra(szTexto)) && !m_nombres.contains(szTexto))
                lineas << QString("\"%1\" should read \"%2\"").arg(szTexto, traducciones->values().join("\" or \""));
        };
        mira(pVentana->windowTitle());
        for (QWidget const *pWidget : QList<QWidget const *> {pVentana} + DefectosDeTexto::ListaConst(pVentana->findChildren<QWidget *>())) {
            // The same choice of widgets as in DefectosDeTexto::De().
            if (pWidget != pVentana && (pWidget->window() != pVentana->window() || !pWidget->isVisibleTo(pVentana)))
                continue;
            mira(pWidget->property("text").toString());
            mira(pWidget->property("title").toString());
            mira(pWidget->toolTip());
            for (QAction const *pAction : pWidget->actions())
                mira(pAction->text());
            if (auto *pPestanas = qobject_cast<QTabBar const *>(pWidget)) {
                for (int n = 0; n < pPestanas->count(); n++)
                    mira(pPestanas->tabText(n));
            } else if (auto *pLista = qobject_cast<QComboBox const *>(pWidget)) {
                // All entries are looked up, not just the current one, since the user sees them on
                // opening the list.
                for (int n = 0; n < pLista->count(); n++)
                    mira(pLista->itemText(n));
            } else if (auto *pCabecera = qobject_cast<QHeaderView const *>(pWidget); pCabecera && pCabecera->model()) {
                for (int n = 0; n < pCabecera->count(); n++)
                    mira(pCabecera->model()->headerData(n, pCabecera->orientation()).toString());
            }
        }
        return lineas;
    }

    QTimer m_reloj;
    // Fixed at construction: objects named afterwards are not exempt.
    const QSet<QString> m_nombres;
    QHash<QString, QSet<QString>> m_traducciones;        // by source text; both without Alt letters
    // Lines gather here over the life of the object, without duplicates and in the order found.
    QStringList m_defectos;
    int m_nDialogos = 0;
};
