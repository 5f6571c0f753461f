/** The shops of the catalogue by category and subcategory. None of them exists. */
export const SHOP_NAMES: Record<string, Record<string, string>> = {
  Fashion: {
    Womenswear:
      'Alder & Wren, Nerine Studio, Maison Tilde, Oddfellow Lane, Petra Vale, Linen Quarter, Saffron Row, Ivy Ledger, Plume & Pleat',
    Menswear:
      'Harrow & Pike, Calder Thread, North Lapel, Fenwright, Stitch & Slate, Tobias Marl, Cuffsworth, Mister Tweedale',
    Shoes:
      'Cobblewick, Solemade, Heelstone, Pacer Lane, Loafwell, Buckle & Brogue, Barefoot Avenue, Tassel & Toe',
    Accessories:
      'Brindle Bags, Copperclasp, Halo & Hide, Tick Tock Lane, Wristworthy, Scarf & Mill, Umbrella Row, Fob & Fern',
  },
  Electronics: {
    Phones: 'Pocketwave, Ringtide, Cellarium, Callisto Mobile, Handset Harbour, Dialtone Quay, Signal & Son',
    Computers:
      'Bytemoor, Keystroke Works, Gridlamp, Cachet Computers, Tabula Nova, Cursor & Sons, Ramshackle PCs, Northbyte',
    Audio: 'Lowfold Audio, Hushbeam, Vinylarium, Treble Yard, Woofer Lane, Echo Meadow, Plectrum House',
    'TV & Home Cinema': 'Screenfield, Pixel Orchard, Lumenwall, Sofa Cinema, Telly Terrace',
    Cameras: 'Aperture Lane, Shutterby, Filmwright, Tripod & Tide, Lens & Lantern',
  },
  'Sports & Outdoor': {
    Running: 'Stridewell, Paceframe, Milepost Running, Second Wind, Fleetfell, Lapwise',
    Cycling: 'Spokeshire, Velowick, Freewheel Yard, Saddle & Sprocket, Bramble Bikes',
    Camping: 'Tentpole & Tarn, Fellside Kit, Emberlight, Dew & Canvas, Mapfold, Nightfell Outdoors',
    'Gym & Yoga': 'Ironfern, Kettle & Bar, Repsmith, Calm Mat, Barbell Street, Lotus & Larch',
    'Team Sports': 'Goalpost Lane, Wicketwood, Trybound, Hoop & Hollow, Shuttle & Net',
  },
  Travel: {
    Hotels:
      'Lanternstay, Pillow & Port, Roomwick, Harbourbed, Keyhole Inns, Eiderdown Hotels, Moonhatch Stays, Number Eleven',
    Flights: 'Skylark Fares, Wingmoor, Cloudlane Air, Tailwind Tickets, Gatewise',
    'Rail & Coach': 'Railwren, Coachable, Trackside Tickets, Platform Four, Sleeper & Co',
    Luggage: 'Trundle Cases, Carryhome, Valise & Vine, Latch & Roam, Strapwell',
    'Days Out':
      'Merryfair Parks, Outwith Days, Gatehouse Gardens, Tidepool World, Lion & Ladder Zoo, Big Top Lane',
  },
  'Home & Garden': {
    Furniture:
      'Oakhollow, Sofa Meridian, Plank & Plume, Drawerful, Nestling Home, Third Chair, Walnut Street, Cushionry',
    Kitchen: 'Ladle & Loaf, Copperpan Lane, Whiskworth, Simmer House, Ember & Enamel, Teaspoon',
    Bedding: 'Quiltmoor, Featherfall, Sleepwright, Nightlinen, Pillowick, Duvet Dune',
    Garden:
      'Trowel & Thyme, Greenlatch, Pottingshed Lane, Mossgate, Bulb & Bramble, Hosepipe Hill, Petal & Pine',
    DIY: 'Hammerwell, Brushstroke Paints, Nutsbolt, Spirit & Level, Drillfield, Sandpaper Lane',
    Energy: '',
  },
  'Health & Beauty': {
    'Make-up': 'Rouge Ember, Palette Noon, Blushwick, Kohl & Clove, Lashworthy, Pink Pencil',
    Skincare: 'Dewfield, Calendula Lane, Barely Balm, Saltmarsh Skin, Oat & Aloe, Moonmilk, Clearwell',
    Fragrance: 'Neroli House, Smoke & Fig, Bottle Nine, Petrichor, Amber Alley, Vetiver Row',
    Hair: 'Combwell, Tress Theory, Lather & Lark, Curl County, Fringe & Fern',
    Wellness: 'Vitalwick, Rested, Tonic Row, Spindrift Spa, Breathe Easy Street, Zestworks',
  },
  Supermarkets: {
    Groceries:
      'Hollybush Market, Larderly, Greengate Foods, Basketwise, Corner & Crate, Harvest Mile, Pantrymoor, Daily Radish',
    'Meal Kits': 'Panmate, Simmerbox, Sixpence Suppers, Chop Chop Kitchen, Tin & Thyme',
    'Wine & Beer': 'Corkfield, Hopsmith, Cellar Nine, Barrel & Bine, Vinelatch, Tankard & Tulip',
  },
  Marketplace: {
    Everything:
      'Bazaarly, Orchard Exchange, Everyshelf, Tuppenny Town, Market Mile, Oddments, Penny Arcade Market, Wagonload',
    'Second-hand': 'Rewoven, Twice Told, Atticwise, Secondspring, Loop & Lend, Patina House, Yesterday & Co',
    'Gift Cards': 'Ribbonworth Gift Card, Bazaarly Gift Card, Merryfair Gift Card',
  },
  'Food & Drink': {
    Takeaway:
      'Doorbell Dinners, Noodle Lantern, Crust & Cinder, Wrap Republic, Fryerly, Saffron Scooter, Bento Bridge',
    'Coffee & Tea': 'Slow Kettle, Beanfold, Leaf & Ladder, Third Pour, Steepwell, Crema Corner',
    Bakeries: 'Crumbwell, Rye & Shine, Proof House, Butterlane Bakes, Pretzel & Plum',
    Restaurants:
      'Table Sixteen, The Salt Larder, Fig & Ferry, Umber Kitchen, Lobster Pot Lane, Velvet Radish',
  },
  'Toys & Games': {
    Toys: 'Tumbledown Toys, Pinwheel, Bricklings, Wooden Fox, Marble Run, Jack & Jigsaw, Rocket Shed',
    'Board Games': 'Meeple Moor, Dice & Dagger, Rainy Sunday Games, Cardtable, Checkmate Cottage',
    'Video Games': 'Pixelwick, Save Point, Joystick Junction, Levelhead, Bonus Stage',
    Hobbies: 'Yarnery, Glue & Gauge, Paintpot Lane, Kite Loft, Thimble & Thread, Rail & Ridge Models',
  },
  Pets: {
    Dogs: 'Waggington, Biscuit & Bark, Lead the Way, Muddy Paws Club, Fetchworthy, Hound & Heather',
    Cats: 'Whiskerly, Purrington Post, Nine Lives Supply, Marmalade & Mog',
    'Pet Food': 'Bowlful, Kibblecroft, Tailwell Foods, Nibblewick',
    'Small Animals & Fish': 'Burrow & Bale, Finfield, Hutchworthy, Feather & Fin',
  },
  Kids: {
    Baby: 'Cradlewood, Little Acorns, Snugglebee, Pram & Pebble, Lullaby Lane, Bib & Bobble',
    Clothes: 'Puddlehop, Dungaree Days, Small Wardrobe, Buttonhole Kids, Wellington Street Kids',
    School: 'Inkwell Lane, Satchel & Star, Blazerly, Ruler & Rhyme',
    Books: 'Once Upon a Shelf, Paper Otter, Bedtime Books, Dragon on the Stairs',
  },
};

/** These ids are fixed: by them the app recognises energy companies, and shows a note on their pages. */
export const ENERGY_COMPANIES: Record<number, string> = {
  576: 'Brightmeadow Energy',
  3350: 'Gullwing Power',
  3572: 'Northlight Energy',
  4609: 'Pennant Gas & Power',
  4989: 'Sunspan',
  4990: 'Turbine Collective',
  4991: 'Warmhearth',
  4992: 'Kilowatt Lane',
  4993: 'Ember & Volt',
};

/** On the pages of these shops the app says that Varbo earns from purchases there. */
export const AFFILIATES: Record<number, string> = { 2001: 'Amazon', 2002: 'eBay', 2003: 'eBay UK' };
