<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="zh_CN" sourcelanguage="es">
<context>
    <name>GridKit::Grid</name>
    <message>
        <source>Copiar</source>
        <translation>复制</translation>
    </message>
    <message>
        <source>Ajustar anchos</source>
        <translation>最佳列宽</translation>
    </message>
    <message>
        <source>SUM</source>
        <translation>合计</translation>
    </message>
    <message>
        <source>MIN</source>
        <translation>最小</translation>
    </message>
    <message>
        <source>MAX</source>
        <translation>最大</translation>
    </message>
    <message>
        <source>AVG</source>
        <translation>平均</translation>
    </message>
    <message>
        <source>Orden &amp;ascendente</source>
        <translation>升序(&amp;A)</translation>
    </message>
    <message>
        <source>Orden &amp;descendente</source>
        <translation>降序(&amp;D)</translation>
    </message>
    <message>
        <source>Sin &amp;ordenar</source>
        <translation>不排序(&amp;U)</translation>
    </message>
    <message>
        <source>A&amp;grupar por esta columna</source>
        <translation>按此列分组(&amp;G)</translation>
    </message>
    <message>
        <source>Oc&amp;ultar esta columna</source>
        <translation>隐藏此列(&amp;H)</translation>
    </message>
    <message>
        <source>&amp;Columnas</source>
        <translation>列(&amp;C)</translation>
    </message>
    <message>
        <source>Filtrar por este &amp;valor</source>
        <translation>按此值筛选(&amp;V)</translation>
    </message>
    <message>
        <source>&amp;Filtrar</source>
        <translation>筛选(&amp;F)</translation>
    </message>
    <message>
        <source>Igual a</source>
        <translation>等于</translation>
    </message>
    <message>
        <source>Distinto de</source>
        <translation>不等于</translation>
    </message>
    <message>
        <source>Contiene</source>
        <translation>包含</translation>
    </message>
    <message>
        <source>Empieza por</source>
        <translation>开头是</translation>
    </message>
    <message>
        <source>Menor que</source>
        <translation>小于</translation>
    </message>
    <message>
        <source>Mayor que</source>
        <translation>大于</translation>
    </message>
    <message>
        <source>Vacío</source>
        <translation>为空</translation>
    </message>
    <message>
        <source>&amp;Quitar el filtro</source>
        <translation>清除筛选(&amp;R)</translation>
    </message>
    <message>
        <source>Filtrar por %1</source>
        <translation>按 %1 筛选</translation>
    </message>
    <message>
        <source>Suma</source>
        <translation>求和</translation>
    </message>
    <message>
        <source>Mínimo</source>
        <translation>最小值</translation>
    </message>
    <message>
        <source>Máximo</source>
        <translation>最大值</translation>
    </message>
    <message>
        <source>Número de fichas</source>
        <translation>记录数</translation>
    </message>
    <message>
        <source>Media</source>
        <translation>平均值</translation>
    </message>
    <message>
        <source>Ninguno</source>
        <translation>无</translation>
    </message>
    <message>
        <source>&amp;Total de esta columna</source>
        <translation>此列合计(&amp;T)</translation>
    </message>
    <message>
        <source>&amp;Panel de grupos</source>
        <translation>分组面板(&amp;P)</translation>
    </message>
    <message>
        <source>&amp;Línea de totales</source>
        <translation>合计行(&amp;L)</translation>
    </message>
    <message>
        <source>Sí</source>
        <translation>是</translation>
    </message>
    <message>
        <source>No</source>
        <translation>否</translation>
    </message>
    <message>
        <source>Arrastre aquí el título de una columna para agrupar por ella</source>
        <translation>将列标题拖到此处以按该列分组</translation>
    </message>
    <message>
        <source>(vacío)</source>
        <translation>（空）</translation>
    </message>
</context>
<context>
    <name>VCMapTitanGridEditView</name>
    <message>
        <source>Ajustar tamaño</source>
        <translation>调整大小</translation>
    </message>
    <message>
        <source>Agrupar %1</source>
        <translation>分组 %1</translation>
    </message>
    <message>
        <source>Redimensionar ancho columnas %1</source>
        <translation>调整 %1 的列宽</translation>
    </message>
</context>
</TS>
