<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="zh_CN" sourcelanguage="es">
<context>
    <name>Galeria</name>
    <message>
        <source>Sin formato</source>
        <translation>普通文本</translation>
    </message>
    <message>
        <source>Local</source>
        <translation>本地</translation>
    </message>
    <message>
        <source>Moneda</source>
        <translation>货币</translation>
    </message>
    <message>
        <source>Acciones</source>
        <translation>操作</translation>
    </message>
    <message>
        <source>Poner a cero</source>
        <translation>归零</translation>
    </message>
    <message>
        <source>Con menú</source>
        <translation>带菜单</translation>
    </message>
    <message>
        <source>Deslizador</source>
        <translation>滑块</translation>
    </message>
    <message>
        <source>Dial</source>
        <translation>旋钮</translation>
    </message>
    <message>
        <source>Fecha y hora</source>
        <translation>日期时间</translation>
    </message>
    <message>
        <source>Fecha</source>
        <translation>日期</translation>
    </message>
    <message>
        <source>Fecha vacía</source>
        <translation>空日期</translation>
    </message>
    <message>
        <source>Hora</source>
        <translation>时间</translation>
    </message>
    <message>
        <source>Con calendario</source>
        <translation>带日历</translation>
    </message>
    <message>
        <source>Una línea</source>
        <translation>单行</translation>
    </message>
    <message>
        <source>Texto</source>
        <translation>文本</translation>
    </message>
    <message>
        <source>Fichero</source>
        <translation>文件</translation>
    </message>
    <message>
        <source>Fuente</source>
        <translation>字体</translation>
    </message>
    <message>
        <source>Elija una acción</source>
        <translation>请选择操作</translation>
    </message>
    <message>
        <source>Menú</source>
        <translation>菜单</translation>
    </message>
    <message>
        <source>Visible</source>
        <translation>可见</translation>
    </message>
    <message>
        <source>Con borde</source>
        <translation>带边框</translation>
    </message>
    <message>
        <source>Solo lectura</source>
        <translation>只读</translation>
    </message>
    <message>
        <source>Estilos</source>
        <translation>样式</translation>
    </message>
    <message>
        <source>Lista</source>
        <translation>列表</translation>
    </message>
    <message>
        <source>Texto en una caja,
que se edita aparte</source>
        <translation>框中的文本，
在别处编辑</translation>
    </message>
    <message>
        <source>Notas</source>
        <translation>备注</translation>
    </message>
    <message>
        <source>Números</source>
        <translation>数字</translation>
    </message>
    <message>
        <source>Fechas</source>
        <translation>日期</translation>
    </message>
    <message>
        <source>Textos</source>
        <translation>文本</translation>
    </message>
    <message>
        <source>&lt;h2&gt;Condiciones&lt;/h2&gt;&lt;p&gt;El pago será &lt;b&gt;a treinta días&lt;/b&gt;.&lt;/p&gt;&lt;ol&gt;&lt;li&gt;Factura&lt;/li&gt;&lt;li&gt;Albarán&lt;/li&gt;&lt;/ol&gt;</source>
        <translation>&lt;h2&gt;条款&lt;/h2&gt;&lt;p&gt;付款期限为&lt;b&gt;三十天&lt;/b&gt;。&lt;/p&gt;&lt;ol&gt;&lt;li&gt;发票&lt;/li&gt;&lt;li&gt;送货单&lt;/li&gt;&lt;/ol&gt;</translation>
    </message>
    <message>
        <source>Color</source>
        <translation>颜色</translation>
    </message>
    <message>
        <source>Paleta</source>
        <translation>调色板</translation>
    </message>
    <message>
        <source>Imagen</source>
        <translation>图像</translation>
    </message>
    <message>
        <source>Editores</source>
        <translation>编辑器</translation>
    </message>
    <message>
        <source>Texto y colores</source>
        <translation>文本和颜色</translation>
    </message>
</context>
</TS>
