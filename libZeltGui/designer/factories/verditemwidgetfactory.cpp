#include "verditemwidgetfactory.h"
#include "report/definition/veradizolog.h"
#include "report/items/veradizoitem.h"
#include "verdwidgetmapper.h"

VERDItemWidgetFactory::~VERDItemWidgetFactory()
{
    qCDebug(veradizoLog, "delete VERDItemWidgetFactory");
}

VERDWidgetMapper *VERDItemWidgetFactory::createMapper(VERadizoItem *, QObject *parent)
{
    return new VERDWidgetMapper(parent);
}

std::unique_ptr<VERDWidgetMapper> VERDItemWidgetFactory::mapperFor(QWidget *widget, VERadizoItem *item)
{
    std::unique_ptr<VERDWidgetMapper> mapper(createMapper(item, nullptr));
    mapper->setWidget(widget);
    mapper->setDataContainer(&item->parametersRef());
    return mapper;
}

void VERDItemWidgetFactory::updateWidget(QWidget *widget, VERadizoItem *item)
{
    mapperFor(widget, item)->updateWidget();
}

void VERDItemWidgetFactory::updateData(QWidget *widget, VERadizoItem *item)
{
    mapperFor(widget, item)->updateData();
}

void VERDItemWidgetFactory::updateWidget(VERadizoItem *item)
{
    for (QWidget *widget : qAsConst(m_widgets))
        updateWidget(widget, item);
}

void VERDItemWidgetFactory::updateData(VERadizoItem *item)
{
    for (QWidget *widget : qAsConst(m_widgets))
        updateData(widget, item);
}
