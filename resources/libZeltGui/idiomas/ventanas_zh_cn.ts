<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="zh_CN" sourcelanguage="es">
<context>
    <name>QDockWidget</name>
    <message>
        <source>Docks izquierda</source>
        <translation>左侧面板</translation>
    </message>
    <message>
        <source>Docks derecha</source>
        <translation>右侧面板</translation>
    </message>
    <message>
        <source>Docks arriba</source>
        <translation>上侧面板</translation>
    </message>
    <message>
        <source>Docks abajo</source>
        <translation>下侧面板</translation>
    </message>
</context>
<context>
    <name>VCBaseWizard</name>
    <message>
        <source>Cancelar</source>
        <translation>取消</translation>
    </message>
    <message>
        <source>&lt; &amp;Retroceder</source>
        <translation>&lt; 上一步(&amp;B)</translation>
    </message>
    <message>
        <source>Siguiente &gt;</source>
        <translation>下一步 &gt;</translation>
    </message>
    <message>
        <source>&amp;Finalizar</source>
        <translation>完成(&amp;F)</translation>
    </message>
</context>
<context>
    <name>VCDialog</name>
    <message>
        <source>Aceptar</source>
        <translation>确定</translation>
    </message>
    <message>
        <source>Cancelar</source>
        <translation>取消</translation>
    </message>
</context>
<context>
    <name>VCDockWidget</name>
    <message>
        <source>Cerrar</source>
        <translation>关闭</translation>
    </message>
    <message>
        <source>Separar de la ventana</source>
        <translation>脱离窗口</translation>
    </message>
    <message>
        <source>Ocultar automáticamente</source>
        <translation>自动隐藏</translation>
    </message>
</context>
<context>
    <name>VCMainWindow</name>
    <message>
        <source>&amp;Ver</source>
        <translation>视图(&amp;V)</translation>
    </message>
    <message>
        <source>Pantalla completa</source>
        <translation>全屏</translation>
    </message>
    <message>
        <source>Herramientas</source>
        <translation>工具栏</translation>
    </message>
    <message>
        <source>Personalizar</source>
        <translation>自定义</translation>
    </message>
    <message>
        <source>Estilos</source>
        <translation>样式</translation>
    </message>
    <message>
        <source>Sistema (%1)</source>
        <translation>系统 (%1)</translation>
    </message>
</context>
<context>
    <name>VCProgressWidget</name>
    <message>
        <source>Iniciando...</source>
        <translation>正在启动...</translation>
    </message>
    <message>
        <source>Calculando...</source>
        <translation>正在计算...</translation>
    </message>
    <message>
        <source>Cargando...</source>
        <translation>正在加载...</translation>
    </message>
    <message>
        <source>Cancelando...</source>
        <translation>正在取消...</translation>
    </message>
    <message>
        <source>Finalizando...</source>
        <translation>正在完成...</translation>
    </message>
</context>
<context>
    <name>VCSimpleWizard</name>
    <message>
        <source>%1 - Paso %2 de %3</source>
        <translation>%1 - 第 %2 步，共 %3 步</translation>
    </message>
</context>
</TS>
